/** @jest-environment node */
import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';

import { transformSync, traverse, type NodePath } from '@babel/core';

const SOURCES = join(__dirname, '..');

/** What these give can change at any time, and no component hears of it. */
const readers =
  /\b(globalState|getStorage(Boolean|String|Array)|getRegionCode|isRentalSavedLocally|getSavedRentalDetail)\(/;

/** The calls that the compiler makes once for all drawings, or until something else changes. */
function findFrozen(file: string): string[] {
  const code = readFileSync(join(SOURCES, file), 'utf8');
  if (!readers.test(code) || !/\buse[A-Z]/.test(code)) return [];
  const frozen: string[] = [];
  const isFrozen = (call: NodePath): boolean => {
    const block = call.findParent(parent => parent.isFunction() || parent.isIfStatement());
    if (!block?.isIfStatement()) return false;
    // Where the compiler keeps values, in a list with this name.
    return block.get('test').toString().includes('$[') || isFrozen(block);
  };
  const compiled = transformSync(code, {
    filename: file,
    babelrc: false,
    configFile: false,
    ast: true,
    parserOpts: { plugins: file.endsWith('x') ? ['typescript', 'jsx'] : ['typescript'] },
    plugins: ['babel-plugin-react-compiler'],
  });
  if (!compiled?.ast) throw new Error(`${file} can't be compiled.`);
  traverse(compiled.ast, {
    CallExpression(call) {
      const { callee } = call.node;
      if (callee.type === 'Identifier' && readers.test(`${callee.name}(`) && isFrozen(call)) {
        frozen.push(`${file}: ${callee.name}`);
      }
    },
  });
  return frozen;
}

test('No component keeps what it has read from the phone or the store while drawing', () => {
  const files = readdirSync(SOURCES, { recursive: true, encoding: 'utf8' }).filter(
    file => /\.tsx?$/.test(file) && !file.includes('.test.'),
  );
  expect(files.flatMap(findFrozen)).toEqual([]);
});

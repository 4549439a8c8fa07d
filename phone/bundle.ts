import { execFile } from 'node:child_process';
import { readdirSync } from 'node:fs';
import { join } from 'node:path';
import { promisify } from 'node:util';

import { exportApp } from '../scripts/export-app';

const ROOT = join(__dirname, '..');
const COMPILERS: Partial<Record<NodeJS.Platform, string>> = {
  darwin: 'osx-bin/hermesc',
  win32: 'win64-bin/hermesc.exe',
};

/** Builds the code of the released Android app, still as text, and answers its file. */
export async function buildCode(folder: string, root = ROOT): Promise<string> {
  await exportApp(['android'], folder, root, '--no-bytecode', '--no-minify');
  const scripts = join(folder, '_expo/static/js/android');
  const [name = ''] = readdirSync(scripts).filter(file => file.endsWith('.js'));
  return join(scripts, name);
}

/** Fails when the phone's engine can't read the code. */
export async function compile(code: string): Promise<void> {
  const compiler = join(
    ROOT,
    'node_modules/hermes-compiler/hermesc',
    COMPILERS[process.platform] ?? 'linux64-bin/hermesc',
  );
  await promisify(execFile)(compiler, ['-w', '-O0', '-emit-binary', '-out', `${code}.hbc`, code]);
}

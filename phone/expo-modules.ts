import { execFileSync } from 'node:child_process';
import { existsSync, readFileSync } from 'node:fs';
import { join } from 'node:path';

const ROOT = join(__dirname, '..');

interface Members {
  functions: string[];
  asyncFunctions: string[];
  classes: string[];
}

/** By the name under which the app asks for a module. */
export type ExpoModules = Record<string, Members>;

interface Linked {
  modules: {
    projects: { sourceDir: string; modules: { classifier: string }[]; packages: string[] }[];
  }[];
}

/** Expo's modules as they are built into the Android app, with what their sources offer to the script. */
export function readExpoModules(): ExpoModules {
  const sources = readProjects()
    .flatMap(({ sourceDir, modules }) =>
      modules.map(({ classifier }) =>
        join(sourceDir, 'src/main/java', `${classifier.replaceAll('.', '/')}.kt`),
      ),
    )
    .filter(existsSync)
    .map(file => readFileSync(file, 'utf8'));
  return Object.fromEntries(sources.map(source => [nameOf(source), membersOf(source)]));
}

/** The classes that act from the app's start on, though no script asks for them. */
export const readStartPackages = (): string[] => readProjects().flatMap(({ packages }) => packages);

function readProjects() {
  const cli = join(ROOT, 'node_modules/expo-modules-autolinking/bin/expo-modules-autolinking.js');
  const options = { cwd: ROOT, encoding: 'utf8' } as const;
  const answer = execFileSync(process.execPath, [cli, 'resolve', '--platform', 'android', '--json'], options);
  return (JSON.parse(answer) as Linked).modules.flatMap(({ projects }) => projects);
}

function nameOf(source: string): string {
  return (/\bName\("(\w+)"\)/.exec(source) ?? /\bmoduleName = "(\w+)"/.exec(source))?.[1] ?? '';
}

function membersOf(source: string): Members {
  const find = (pattern: RegExp) => Array.from(source.matchAll(pattern), ([, name = '']) => name);
  return {
    functions: find(/\bFunction(?:<[^"]*>)?\("(\w+)"/g),
    asyncFunctions: find(/\bAsyncFunction(?:<[^"]*>)?\("(\w+)"/g),
    classes: find(/\bClass(?:<[^"]*>)?\("?(\w+)/g),
  };
}

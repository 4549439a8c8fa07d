/*
 * Runs the Expo command line in a child process with `root` as its working directory, gathers both
 * output streams in one string, and rejects with that string when the exit code isn't 0.
 */
import { spawn } from 'node:child_process';
import { join } from 'node:path';

const ROOT = join(__dirname, '..');

/** Builds an app as it is released. Its output is told only when that fails. */
export function exportApp(
  platforms: ('android' | 'web')[],
  folder: string,
  root = ROOT,
  ...options: string[]
): Promise<void> {
  const expo = join(ROOT, 'node_modules/expo/bin/cli');
  const args = [
    'export',
    ...platforms.flatMap(platform => ['--platform', platform]),
    '--output-dir',
    folder,
    ...options,
  ];
  const child = spawn(process.execPath, [expo, ...args], {
    cwd: root,
    env: { ...process.env, CI: '1', EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1' },
    stdio: ['ignore', 'pipe', 'pipe'],
  });
  let output = '';
  child.stdout.setEncoding('utf8').on('data', text => (output += text));
  child.stderr.setEncoding('utf8').on('data', text => (output += text));
  return new Promise((resolve, reject) => {
    // 'close' comes after both pipes have ended, so the error holds the whole output.
    child.on('close', code => (code === 0 ? resolve() : reject(new Error(output))));
  });
}

/** Starts the app for the browser, with the sandbox behind it, and tells the address once the first page can show. */
import { spawn } from 'node:child_process';
import { connect } from 'node:net';
import { join } from 'node:path';

const PORT = 8081;
const ADDRESS = `http://localhost:${PORT}`;

async function start(): Promise<void> {
  if (await isTaken(PORT)) {
    console.error(`Port ${PORT} is taken. Perhaps the app runs already: ${ADDRESS}`);
    process.exit(1);
  }

  console.log('Building the app …');
  // With CI set the bundler would not watch the files. "Headless" spares it a debugger for phones, which it would download.
  const { CI: _, ...env } = process.env;
  const expo = join(__dirname, '../node_modules/expo/bin/cli');
  const bundler = spawn(process.execPath, [expo, 'start', '--port', String(PORT)], {
    env: { ...env, EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1', EXPO_UNSTABLE_HEADLESS: '1' },
    stdio: ['ignore', 'pipe', 'pipe'],
  });

  // What the bundler tells while it starts is of interest only when that fails.
  let held: string[] | undefined = [];
  const release = () => {
    process.stdout.write(held?.join('') ?? '');
    held = undefined;
  };
  const take = (text: string) => {
    if (held) held.push(text);
    else process.stdout.write(text);
    if (text.includes(`Waiting on ${ADDRESS}`)) void buildFirstPage().then(tell);
  };
  const tell = (isBuilt: boolean) => {
    if (isBuilt) held = undefined;
    else release();
    console.log(
      isBuilt ? `Kovara is ready: ${ADDRESS}` : `The app has an error, see above. ${ADDRESS} shows it too.`,
    );
  };
  bundler.stdout.setEncoding('utf8').on('data', take);
  bundler.stderr.setEncoding('utf8').on('data', take);

  // A Ctrl-C in the terminal reaches the bundler by itself; this process ends after it.
  process.on('SIGINT', () => bundler.kill('SIGINT'));
  process.on('SIGTERM', () => bundler.kill('SIGTERM'));
  bundler.on('exit', code => {
    if (code) release();
    process.exit(code ?? 0);
  });
}

/** Asks for the page and its scripts as a browser would, which makes the bundler build them. */
async function buildFirstPage(): Promise<boolean> {
  const page = await (await fetch(ADDRESS, { headers: { accept: 'text/html' } })).text();
  const scripts = Array.from(page.matchAll(/<script src="([^"]+)"/g), ([, source = '']) => source);
  const answers = await Promise.all(
    scripts.map(async source => {
      const answer = await fetch(new URL(source.replaceAll('&amp;', '&'), ADDRESS));
      await answer.text();
      return answer.ok;
    }),
  );
  return answers.every(Boolean);
}

function isTaken(port: number): Promise<boolean> {
  return new Promise(resolve => {
    const knock = connect(port, 'localhost');
    knock.on('connect', () => resolve(true)).on('error', () => resolve(false));
    knock.on('connect', () => knock.end());
  });
}

void start();

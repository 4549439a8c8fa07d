/**
 * Starts the app for the browser, with the sandbox behind it, and tells the address once the first page can show.
 * Another port than 8081 comes from PORT.
 */
import { spawn } from 'node:child_process';
import { connect } from 'node:net';
import { join } from 'node:path';

import { showProgress, type Progress } from './progress';

const PORT = Number(process.env.PORT ?? 8081);
const ADDRESS = `http://localhost:${PORT}`;

/** After each change, and for each part of the app that a page asks for. Only failures are worth a line. */
const FINISHED_BUILDS = /^.*Bundled [\d.]+ms.*\n/gm;

async function start(): Promise<void> {
  if (await isTaken(PORT)) {
    console.error(
      `Port ${PORT} is taken. Perhaps the app runs already: ${ADDRESS}\nAnother one: PORT=${PORT + 1} npm start`,
    );
    process.exit(1);
  }

  const progress = showProgress('Building the app …');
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
    else process.stdout.write(text.replace(FINISHED_BUILDS, ''));
    if (text.includes(`Waiting on ${ADDRESS}`)) void buildFirstPage(progress).then(tell);
  };
  const tell = (isBuilt: boolean) => {
    progress.end();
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
    progress.end();
    if (code) release();
    process.exit(code ?? 0);
  });
}

/** Asks for the page and its scripts as a browser would, which makes the bundler build them. */
async function buildFirstPage(progress: Progress): Promise<boolean> {
  const page = await (await fetch(ADDRESS, { headers: { accept: 'text/html' } })).text();
  const scripts = Array.from(page.matchAll(/<script src="([^"]+)"/g), ([, source = '']) => source);
  const answers = await Promise.all(
    scripts.map(source => buildScript(new URL(source.replaceAll('&amp;', '&'), ADDRESS), progress)),
  );
  return answers.every(Boolean);
}

/** In an answer of several parts the bundler first tells how far it is, again and again. */
async function buildScript(script: URL, { show }: Progress): Promise<boolean> {
  const answer = await fetch(script, { headers: { accept: 'multipart/mixed' } });
  let isBuilt = answer.ok;
  const reader = answer.body?.pipeThrough(new TextDecoderStream()).getReader();
  for (let part = await reader?.read(); part && !part.done; part = await reader?.read()) {
    const [, percent] = /"percent":(\d+)\}/.exec(part.value) ?? [];
    if (percent) show(Number(percent), 100);
    if (/^X-Http-Status: [45]/m.test(part.value)) isBuilt = false;
  }
  return isBuilt;
}

function isTaken(port: number): Promise<boolean> {
  return new Promise(resolve => {
    const knock = connect(port, 'localhost');
    knock.on('connect', () => resolve(true)).on('error', () => resolve(false));
    knock.on('connect', () => knock.end());
  });
}

void start();

import { existsSync, readdirSync, statSync } from 'node:fs';
import { mkdir, mkdtemp, rename, rm } from 'node:fs/promises';
import { join } from 'node:path';

import { exportApp } from '../../scripts/export-app';

const ROOT = join(__dirname, '../..');
const BUILDS = join(ROOT, '.cache/web');
const SOURCES = [
  'src',
  'assets',
  'public',
  'app.json',
  'babel.config.js',
  'metro.config.js',
  'package-lock.json',
];
const KEPT_BUILDS = 3;

/** The folder of a web build of the sources as they are now. Makes it when there is none yet. */
export async function webBuild(): Promise<string> {
  const folder = join(BUILDS, String(Math.max(...SOURCES.map(source => lastChange(join(ROOT, source))))));
  if (existsSync(folder)) return folder;

  // Built aside and moved at once: others may be testing an earlier build, or making this one too.
  await mkdir(BUILDS, { recursive: true });
  const aside = await mkdtemp(join(BUILDS, 'building-'));
  try {
    await exportApp(['web'], aside);
    await rename(aside, folder).catch(error => {
      if (!existsSync(folder)) throw error;
    });
  } finally {
    await rm(aside, { recursive: true, force: true });
  }
  await removeOldBuilds();
  return folder;
}

async function removeOldBuilds(): Promise<void> {
  const finished = readdirSync(BUILDS).filter(name => /^\d/.test(name));
  const old = finished.toSorted((a, b) => Number(b) - Number(a)).slice(KEPT_BUILDS);
  await Promise.all(old.map(name => rm(join(BUILDS, name), { recursive: true, force: true })));
}

/** The latest change below a path. Folders count too, since theirs tell of removed files. */
function lastChange(path: string): number {
  const inside = statSync(path).isDirectory() ? readdirSync(path, { recursive: true }) : [];
  const all = [path, ...inside.map(name => join(path, String(name)))];
  return Math.max(...all.map(file => statSync(file, { throwIfNoEntry: false })?.mtimeMs ?? 0));
}

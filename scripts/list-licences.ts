/**
 * Lists the outside packages whose code goes into the app, for its page of licences: `npx tsx scripts/list-licences.ts`.
 * To run after packages have changed.
 */
import { mkdtempSync, readdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';

import { format, resolveConfig } from 'prettier';

import { exportApp } from './export-app';

const ROOT = join(__dirname, '..');
const LIST = join(ROOT, 'src/screens/settings/ThirdPartyLicenses/packages.json');

async function listLicences(): Promise<void> {
  const folder = mkdtempSync(join(tmpdir(), 'licences-'));
  try {
    await exportApp(['android'], folder, ROOT, '--source-maps', '--no-bytecode', '--no-minify');
    const maps = readdirSync(folder, { recursive: true, encoding: 'utf8' }).filter(file =>
      file.endsWith('.map'),
    );
    const sources = maps.flatMap(
      map => (JSON.parse(readFileSync(join(folder, map), 'utf8')) as { sources: string[] }).sources,
    );
    const folders = new Set(sources.flatMap(source => packageFolder.exec(source)?.[1] ?? []));
    const packages = new Map(Array.from(folders, describePackage).map(entry => [entry.packageName, entry]));
    const sorted = [...packages.values()].toSorted((a, b) =>
      a.packageName.localeCompare(b.packageName, 'en'),
    );
    const style = await resolveConfig(LIST);
    writeFileSync(LIST, await format(JSON.stringify(sorted), { ...style, filepath: LIST }));
    console.log(`${sorted.length} packages`);
  } finally {
    rmSync(folder, { recursive: true });
  }
}

/** Packages can hold others of their own. */
const packageFolder =
  /^.*?((?:node_modules\/(?:@[^/]+\/)?[^/]+\/(?:.*\/)?)?node_modules\/(?:@[^/]+\/)?[^/]+)\//;

function describePackage(folder: string): { packageName: string; licenseUrl: string } {
  const { name, version, license } = JSON.parse(readFileSync(join(ROOT, folder, 'package.json'), 'utf8')) as {
    name: string;
    version: string;
    license?: string;
  };
  // The text as the package brings it along; else the general one of its licence.
  const file = readdirSync(join(ROOT, folder)).find(entry =>
    /^(licen[cs]e|copying)(\.(md|txt))?$/i.test(entry),
  );
  const general = license && /^[\w.-]+$/.test(license) ? `https://spdx.org/licenses/${license}.html` : '';
  return {
    packageName: `${name} ${version}`,
    licenseUrl: file ? `https://unpkg.com/${name}@${version}/${file}` : general,
  };
}

void listLicences();

/** Serves the sandbox together with the exported web build. */
import { existsSync } from 'node:fs';
import type { AddressInfo } from 'node:net';
import path from 'node:path';
import { createSandbox } from '.';

/**
 * Port 0 makes the system pick a free port. The message below therefore reads the port back from
 * the listening server instead of repeating this value.
 */
const port = Number(process.env.PORT ?? 4310);
const folder = path.resolve(__dirname, '../dist');
const webBuild = existsSync(folder) ? folder : undefined;

const server = createSandbox({ webBuild }).listen(port, error => {
  if (error) throw error;
  if (!webBuild) console.log('There is no exported web build in dist/, so the app itself has no pages here.');
  console.log(`The sandbox is at http://localhost:${(server.address() as AddressInfo).port}`);
});

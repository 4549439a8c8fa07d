/** Serves the sandbox with the exported web build. */
import type { AddressInfo } from 'node:net';
import path from 'node:path';
import { createSandbox } from '.';

const port = Number(process.env.PORT ?? 4310);
const webBuild = path.resolve(__dirname, '../dist');

const server = createSandbox({ webBuild }).listen(port, error => {
  if (error) throw error;
  console.log(`http://localhost:${(server.address() as AddressInfo).port}`);
});

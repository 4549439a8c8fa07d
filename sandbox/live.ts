import { watch } from 'node:fs';

import type { RequestHandler } from 'express';
import { register } from 'tsx/cjs/api';
import type * as Sandbox from '.';

/** Editors write a file in several steps. */
const SETTLING_MS = 200;

/** The sandbox of `npm start`. When its code changes it begins anew, with new worlds. */
export function liveSandbox(): RequestHandler {
  let sandbox = load();
  let settling: NodeJS.Timeout | undefined;
  const renew = () => {
    try {
      sandbox = load();
      console.log('The sandbox has changed and begins anew. Load the page again.');
    } catch (error) {
      console.error('The sandbox has an error, so the one before goes on.', error);
    }
  };
  watch(__dirname, { recursive: true, persistent: false }, (_event, file) => {
    if (!file || !/(?<!\.test)\.ts$/.test(file)) return;
    clearTimeout(settling);
    settling = setTimeout(renew, SETTLING_MS);
  });
  return (request, response, next) => sandbox(request, response, next);
}

let loads = 0;

function load(): RequestHandler {
  loads += 1;
  // Within a namespace every module is loaded anew.
  const { require } = register({ namespace: `sandbox ${loads}` });
  return (require('./index.ts', __filename) as typeof Sandbox).createSandbox();
}

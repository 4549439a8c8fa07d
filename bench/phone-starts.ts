/**
 * Says how many times more processor time one Android code needs than another until its first page: `node FLAGS
 * phone-starts.ts CODE OTHER`. The flags keep node from compiling what it runs, as the phone's engine does.
 */
import { readFileSync } from 'node:fs';
import { Script } from 'node:vm';

import { readExpoModules } from '../phone/expo-modules';
import { launch, type Answer } from '../phone/launch';
import { connectTo } from '../phone/network';
import { createSandbox } from '../sandbox';
import { serve } from '../sandbox/testing';
import { EMPTY_APP_TEXT } from './builds';
import { compare } from './measure';

async function run([code = '', other = '']: string[]): Promise<void> {
  const expoModules = readExpoModules();
  const { origin, close } = await serve(createSandbox({}));
  const ask = connectTo(origin);
  // Only the first start pays for the server, which runs here too.
  const answers = new Map<string, Promise<Answer>>();

  const starterOf = (file: string, text: string) => {
    const code = new Script(readFileSync(file, 'utf8'));
    return async () => {
      // What an earlier start has left behind is none of this one's work.
      gc?.();
      const before = process.cpuUsage();
      const app = launch({
        code,
        expoModules,
        send: request => {
          const answer = answers.get(request.url) ?? ask(request);
          answers.set(request.url, answer);
          return answer;
        },
      });
      app.open();
      await app.until(page => page.text.includes(text));
      const { user, system } = process.cpuUsage(before);
      app.close();
      return user + system;
    };
  };

  const start = starterOf(code, 'Continue as Guest');
  const startOther = starterOf(other, EMPTY_APP_TEXT);
  await start();
  await startOther();
  console.log(await compare(start, startOther));
  close();
}

void run(process.argv.slice(2));

import type { SandboxGlobal } from '../../src/platform/simulated-phone/record';

/**
 * The first script of every app page. It runs before the app's modules load, since some of them read the phone and
 * the clock at once.
 */
export function pageScript(values: SandboxGlobal): string {
  return `globalThis.__SANDBOX__ = ${JSON.stringify(values)};\n${values.phone.now === null ? '' : shiftDate}`;
}

const shiftDate = `{
  const ahead = Date.parse(__SANDBOX__.time) - Date.now();
  const now = () => RealDate.now() + ahead;
  const RealDate = Date;
  globalThis.Date = new Proxy(RealDate, {
    apply: () => new RealDate(now()).toString(),
    construct: (target, args, made) => Reflect.construct(target, args.length ? args : [now()], made),
    get: (target, name) => (name === 'now' ? now : Reflect.get(target, name)),
  });
}
`;

import type { SandboxGlobal } from '../../src/platform/simulated-phone/record';

/**
 * The first script of every app page. It runs before the app's modules load, since some of them read the phone and
 * the clock at once.
 */
export function pageScript(values: SandboxGlobal): string {
  const { now, app } = values.phone;
  return [
    `globalThis.__SANDBOX__ = ${JSON.stringify(values)};`,
    now !== null && shiftDate,
    app.fontScale !== 1 && scaleText,
    app.fontScale < LARGE_TEXT && keepWordsWhole,
  ]
    .filter(Boolean)
    .join('\n');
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

/** From here on the phone breaks words, where they have a soft hyphen. A browser would always do so. */
const LARGE_TEXT = 1.5;
const keepWordsWhole = `document.head.insertAdjacentHTML('beforeend', '<style>body { hyphens: none; }</style>');`;

/** A browser has no setting like a phone's for the size of text alone. So the app's style rules grow on their way in. */
const scaleText = `{
  const { insertRule } = CSSStyleSheet.prototype;
  const lengths = /(font-size|line-height|letter-spacing):([\\d.]+)px/g;
  const grow = (_, name, length) => name + ':' + length * __SANDBOX__.phone.app.fontScale + 'px';
  CSSStyleSheet.prototype.insertRule = function (rule, index) {
    return insertRule.call(this, rule.replace(lengths, grow), index);
  };
}
`;

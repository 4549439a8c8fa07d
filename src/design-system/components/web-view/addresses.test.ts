import { PaymentUrls } from '@/state/constants/payment';
import { isValidDomain, isWebAddress } from './addresses';

it.each([
  'https://kovara.example',
  'https://www.kovara.example/en/help/faqs.html',
  'https://WWW.Kovara.Example:443/',
  'https://user@pay.kovara.example/card?next=https://evil.test',
  PaymentUrls.success,
  PaymentUrls.failure,
])('loads %s', url => expect(isValidDomain(url)).toBe(true));

it.each([
  // Names that only look like ours.
  'https://kovara.example.evil.test/',
  'https://notkovara.example/',
  'https://example/',
  // What stands before an @ is a user, and some signs are read as others.
  'https://www.kovara.example@evil.test/',
  'https://www.kovara.example:443@evil.test/',
  'https:/\\evil.test/.kovara.example',
  'https://kovara.example\t.evil.test/',
  // Words beside the host.
  'https://evil.test/kovara.example/success.html',
  'https://evil.test/?to=https://www.kovara.example/',
  'https://evil.test/#.kovara.example',
  `https://evil.test/?${PaymentUrls.success}`,
  `${PaymentUrls.success}?x=1`,
  // Other schemes.
  'http://www.kovara.example/',
  'intent://www.kovara.example/#Intent;end',
  'javascript://www.kovara.example/%0Aalert(1)',
  'file://www.kovara.example/etc/hosts',
  'data:text/html,kovara.example',
  'about:blank',
  '',
])('refuses %j', url => expect(isValidDomain(url)).toBe(false));

it.each([
  ['https://evil.test/policies', true],
  ['HTTP://evil.test/policies', true],
  ['intent://policies', false],
  ['tel:1?https://policies', false],
  ['/policies', false],
])('knows whether a browser opens %s', (url, expected) => expect(isWebAddress(url)).toBe(expected));

/*
 * Checks that new settings are merged into the one shared configuration key by key, and that they
 * reach the date texts straight away.
 */
import { getMonthsArray } from '../utils/dates';
import { CONFIG } from './config';
import { setAppConfig } from './set-app-config';

test('replaces the given keys whole and leaves the others', () => {
  setAppConfig({ TOVO_HEADERS: { a: '1' }, BRAND: 'KOVARA' });
  setAppConfig({ TOVO_HEADERS: { b: '2' }, SERVICE_REQUEST_TIMEOUT: 5 });
  // The brand survives the second call and the retry count still has its default, while the
  // headers lose "a" because a record is replaced, not merged.
  expect(CONFIG).toMatchObject({ BRAND: 'KOVARA', SERVICE_REQUEST_TIMEOUT: 5, HTTP_RETRY_COUNT: 3 });
  expect(CONFIG.TOVO_HEADERS).toEqual({ b: '2' });
});

test('writes dates in the new language at once, and ignores what is no record', () => {
  const monthsShort = 'Jan Feb Mär Apr Mai Jun Jul Aug Sep Okt Nov Dez'.split(' ');
  setAppConfig({ LANGUAGE: 'de', DATE_TIME_FORMAT: { monthsShort } });
  expect(getMonthsArray()[2]).toEqual({ value: 3, label: 'Mär' });

  // The configuration outlives each test, so the comparison is with a copy taken here and not with
  // the defaults.
  const before = { ...CONFIG };
  for (const wrong of [null, 'BRAND', ['BRAND'], undefined]) setAppConfig(wrong as never);
  expect(CONFIG).toEqual(before);
});

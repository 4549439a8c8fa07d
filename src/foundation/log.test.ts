/*
 * Checks what reaches the console, what is kept out of it, and how types are silenced through
 * storage. Console calls have four arguments: time, coloured tag, message and data as text, which
 * is why the tests pick them by index. The list of silenced types lives in the module and carries
 * over from test to test, so those that silence something come last.
 */
import { LogBox } from 'react-native';
import { initializeLogs, kmLog, kmLogError, kmLogWarn, LogType, reasonOf, registerLogStorage } from './log';
import { setStorageArray, setStorageBoolean, setStorageString } from './storage';

const log = jest.spyOn(console, 'log').mockImplementation();
const warn = jest.spyOn(console, 'warn').mockImplementation();
const error = jest.spyOn(console, 'error').mockImplementation();

beforeEach(() => jest.clearAllMocks());

test('writes time, coloured tag, message and data to the console of its level', () => {
  kmLogError(LogType.Service, 'Errors:', { code: 'A' });
  expect(error).toHaveBeenCalledWith(
    expect.stringMatching(/^\[\d\d:\d\d:\d\d GMT[+-]\d{4} \(.+\)\]$/),
    '\u001B[100m\u001B[31mSERVICE\u001B[0m',
    'Errors:',
    '{\n  "code": "A"\n}',
  );
  // Data that are falsy, such as 0, are written as an empty text.
  kmLogWarn(LogType.Camera, 'no data', 0);
  expect(warn.mock.calls[0]?.slice(1)).toEqual(['\u001B[38;5;214m\u001B[37mCAMERA\u001B[0m', 'no data', '']);
});

// A list of messages is joined with blanks; otherwise the message counts before alternativeError.
test.each([
  [new Error('No answer'), 'No answer'],
  [{ code: 'A', message: 'Not today' }, 'Not today'],
  [{ alternativeError: 'ERR_NETWORK' }, 'ERR_NETWORK'],
  [{ cancelled: false, messages: [{ message: 'No cars.' }, { message: 'Sorry.' }] }, 'No cars. Sorry.'],
])('says why %j failed', (failure, reason) => expect(reasonOf(failure)).toBe(reason));

// JSON.stringify throws on a circle, and the line is then written with the plain String form
// instead.
test('survives data that hold themselves', () => {
  const data: Record<string, unknown> = {};
  data.self = data;
  expect(() => kmLog(LogType.General, 'round', data)).not.toThrow();
  expect(log).toHaveBeenCalledTimes(1);
});

// JSON.stringify would call toJSON and put the password into the log, so errors have to be
// recognised before they are turned into JSON.
test('writes of an error only what it says', () => {
  const config = { data: '{"password":"secret"}' };
  kmLog(LogType.Service, 'failed', Object.assign(new Error('No answer'), { toJSON: () => config }));
  expect(log.mock.calls[0]?.[3]).toBe('Error: No answer');
});

// The key is cut at any depth, and on the way into the text, so the caller's record keeps its
// query.
test('leaves out what calls carry behind their "?", without touching the data', () => {
  const data = { messages: [{ fetchingKey: 'deeplink/v3?token=secret' }], fetchingKey: 'profile' };
  kmLog(LogType.Service, 'failed', data);
  expect(log.mock.calls[0]?.[3]).toContain('"fetchingKey": "deeplink/v3"');
  expect(log.mock.calls[0]?.[3]).not.toContain('secret');
  expect(data.messages[0]?.fetchingKey).toBe('deeplink/v3?token=secret');
});

test('silences types as soon as their names are stored; those on orange always write', () => {
  const lines = () => {
    log.mockClear();
    kmLog(LogType.Service, 'service');
    kmLog(LogType.FirebaseAnalytics, 'analytics');
    kmLog(LogType.Camera, 'camera');
    return log.mock.calls.map(call => call[2]);
  };
  const stop = registerLogStorage();
  // CAMERA is listed but still writes: its orange code "38;5;214" isn't stripped from the tag, so
  // the name never matches.
  setStorageArray('logEnabledList', ['SERVICE', 'CAMERA']);
  expect(lines()).toEqual(['analytics', 'camera']);
  setStorageArray('otherList', []);
  // A text under the key is no list, so the types silenced before stay silenced.
  setStorageString('logEnabledList', 'ANALYTICS');
  expect(lines()).toEqual(['analytics', 'camera']);
  setStorageArray('logEnabledList', ['FIREBASE ANALYTICS']);
  expect(lines()).toEqual(['service', 'camera']);
  stop();
  // Nobody listens after stop, so emptying the list doesn't bring the analytics line back.
  setStorageArray('logEnabledList', []);
  expect(lines()).toEqual(['service', 'camera']);
});

test('a development build goes on with what was silenced', () => {
  const hideWarnings = jest.spyOn(LogBox, 'ignoreAllLogs').mockImplementation();
  // With an empty list and no stored switch this changes nothing: the silenced types stay and
  // LogBox isn't touched.
  initializeLogs();
  expect(hideWarnings).not.toHaveBeenCalled();

  setStorageArray('logEnabledList', ['GENERAL']);
  // A stored false is still handed on to LogBox; only a switch that was never stored leaves it
  // alone.
  setStorageBoolean('isWarningEnabled', false);
  initializeLogs();
  kmLog(LogType.General, 'silent');
  expect(log).not.toHaveBeenCalled();
  expect(hideWarnings).toHaveBeenCalledWith(false);
});

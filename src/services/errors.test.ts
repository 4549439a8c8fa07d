import { tx } from '@/localization';
import { ModalIds } from '@/foundation/constants/modal-ids';
import { enrollmentErrorsFields, getDriverConfirmErrorField } from '@/foundation/error-fields';
import {
  defaultCatcher,
  defaultErrorHandler,
  extractFieldFromTechMessage,
  getDuplicateEmailErrorMessage,
  isCancelFunctionError,
  isMultipleApiErrors,
  isSessionTimeoutError,
  isTovoNetworkError,
  retryLastFailedAction,
  showErrorWithRetry,
} from './errors';
import { globalState } from '@/state/global-store';
import { fillPorts } from '@/foundation/ports';
import { key } from '@/state/selecting';
import '@/state/store';

const refusal = { code: 'RNTR00719', message: 'Already a member' };
const { sessionTimeout, networkErrorModal, defaultError, mainFallbackErrorModal } = ModalIds;
const generic = tx('error_generic_title');

test.each([
  ['an ended session', { code: '409', message: 'Over' }, sessionTimeout, ''],
  ['no network', { alternativeError: 'SPOTTY_CONNECTION_ERR_NETWORK' }, networkErrorModal, ''],
  ['a cancelled call', { alternativeError: 'ERR_CANCELED' }, mainFallbackErrorModal, generic],
  ['a refusal', refusal, mainFallbackErrorModal, refusal.message],
  ['several refusals', { messages: [refusal] }, mainFallbackErrorModal, generic],
  ['a needed update', null, mainFallbackErrorModal, generic],
])('Tells the user of %s', (_, error, modal, text) => {
  defaultErrorHandler(null);
  expect(globalState().getIn(key('app.modal'))).toBe(defaultError);
  defaultErrorHandler(error, mainFallbackErrorModal);
  expect(globalState().getIn(key('app.modal'))).toBe(modal);
  expect(globalState().getIn(key('app.modalText'))).toBe(text);
});

test('Nothing but a record is an error of a known kind', () => {
  for (const value of [null, undefined, '409', 409, []]) {
    const answers = [isMultipleApiErrors, isCancelFunctionError, isSessionTimeoutError, isTovoNetworkError];
    expect(answers.map(answer => answer(value))).toEqual([false, false, false, false]);
  }
});

test('Codes and texts of the server lead to fields of the forms', () => {
  expect(getDriverConfirmErrorField('DVRPR10113')).toBe('phoneNumber');
  expect(getDriverConfirmErrorField('OTHER')).toBeUndefined();
  expect(enrollmentErrorsFields.RNTR64050).toBe('emailAddress');
  expect(
    ['Bad FIELD: last_name , CODE: 7', 'FIELD:city', 'FIELDS'].map(text => extractFieldFromTechMessage(text)),
  ).toEqual(['last_name', 'city', undefined]);

  const messages = [refusal, { code: 'DVRPR11082', message: 'Known address' }] as never[];
  expect(getDuplicateEmailErrorMessage({ messages })).toBe('Known address');
  expect(getDuplicateEmailErrorMessage({ messages: messages.slice(0, 1) })).toBeUndefined();
});

test('The error screen tries the first failed action again, once', async () => {
  const navigateTo = jest.fn();
  fillPorts({ navigateTo });
  const [first, second] = [jest.fn(async () => ({})), jest.fn()];
  showErrorWithRetry(first, 'a');
  showErrorWithRetry(second, 'b');
  expect(navigateTo).toHaveBeenCalledWith({ pathname: 'error' });
  expect(await Promise.all([retryLastFailedAction(), retryLastFailedAction()])).toEqual([
    'succeeded',
    'failed',
  ]);
  expect(first.mock.calls).toEqual([['a']]);
  expect(second).not.toHaveBeenCalled();

  showErrorWithRetry(async () => ({ messages: [refusal] }), null);
  expect(await retryLastFailedAction()).toBe('failed');
});

test('A quiet failure leaves a line in the log', () => {
  const log = jest.spyOn(console, 'error').mockImplementation();
  defaultCatcher('fetch countries')(new Error('No'));
  defaultCatcher('fetch countries', 'Error Initializing')('No');
  expect(log.mock.calls.map(([, , message]) => message)).toEqual([
    'Error running: fetch countries',
    'Error Initializing: fetch countries',
  ]);
  log.mockRestore();
});

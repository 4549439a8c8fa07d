/*
 * Drives `useDriverForm` without a screen: fields are registered by hand, refused as a server
 * would refuse them, and then read back through the form. The last test checks which line
 * `bannerLines` gives for a message and its field.
 */
import { act, renderHook } from '@testing-library/react-native';

import { bannerLines } from './driver-form';
import { useDriverForm } from './useDriverForm';

jest.mock('@/localization', () => ({ tx: (key: string) => key }));

it('has refused fields typed again, and can be sent although the server refused what does not show', async () => {
  jest.useFakeTimers();
  const { result } = renderHook(() =>
    useDriverForm({
      startValues: { emailAddress: 'old@example.com', phoneNumber: '1' },
      valuesWhenRefused: { emailAddress: 'old@example.com' },
    }),
  );
  const { form } = result.current;
  const focused: string[] = [];
  // Only these three are registered, so `issueDate` counts as not shown and `refuse` passes over
  // it.
  for (const name of ['emailAddress', 'phoneNumber', 'state'] as const) {
    form.register(name).ref({ name, focus: () => focused.push(name) });
    form.setValue(name, 'typed');
  }

  act(() => result.current.refuse(['issueDate', 'phoneNumber', 'emailAddress', 'state'], 'Wrong.'));
  // The email goes back to its value in `valuesWhenRefused`, the phone number has none there and
  // is emptied, and the state keeps its choice because it isn't a typed field.
  expect(form.getValues()).toMatchObject({
    emailAddress: 'old@example.com',
    phoneNumber: '',
    state: 'typed',
  });
  expect(form.getFieldState('phoneNumber').error?.message).toBe('Wrong.');
  expect(focused).toEqual([]);
  // Just past the 500 ms that the form waits before it moves the focus.
  act(() => jest.advanceTimersByTime(501));
  expect(focused).toEqual(['phoneNumber']);

  const send = jest.fn();
  // Validation clears the marks of registered fields. One set on `issueDate` would stay and block
  // the submit.
  await act(async () => result.current.submit(send));
  expect(send).toHaveBeenCalledTimes(1);
});

it('has a refused field typed again once, whichever modal has told of it', () => {
  const { result } = renderHook(() => useDriverForm({ startValues: { city: 'Old' } }));
  const { form, refuse, refuseAfterError, onErrorClosed } = result.current;
  form.register('city');
  // Both ways use up the noted refusal: `onErrorClosed` by calling `refuse`, the other by calling
  // it directly. Otherwise the later `onErrorClosed` would wipe "New".
  for (const close of [onErrorClosed, () => refuse(['city'])]) {
    act(() => refuseAfterError(['city']));
    act(close);
    expect(form.getValues('city')).toBe('');
    form.setValue('city', 'New');
    // Another error, of something else.
    act(onErrorClosed);
    expect(form.getValues('city')).toBe('New');
  }
});

it('names the field of each message, and the ID that is shown', () => {
  // A key is the message's key, an underscore and the field's name. Passport and ID card share it;
  // only the line differs.
  const expiry = 'check_in_id_exp_date_required_error_message_nationalPassportExpirationDate';
  expect(bannerLines('PASSPORT')[expiry]).toBe('check_in_passport_expiration_date_error_banner_bullet');
  expect(bannerLines('ID_CARD')[expiry]).toBe('check_in_national_id_expiration_date_error_banner_bullet');
  expect(bannerLines()['check_in_state_is_required_error_message_awaitedState']).toBe('standard_state');
  expect(bannerLines()).not.toHaveProperty(['invalid_phone_inline_error_phoneNumber']);
});

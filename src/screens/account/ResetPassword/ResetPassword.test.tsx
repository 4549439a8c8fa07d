/*
 * Fills in and saves the reset form as a user would, with the password call mocked. The cases
 * centre on how the two password fields affect each other: one missing, or the two different. The
 * installed texts double as the labels by which fields and button are found.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { passwordReset } from '@/services/calls/profile';
import { i18n } from '@/localization';
import { store } from '@/state/store';
import { ResetPassword } from './ResetPassword';

jest.mock('@/services/calls/profile');

i18n.install('en_GB', {
  deeplink_reset_password_password_required: 'Password is required',
  deeplink_reset_password_save_password: 'Save',
  profile_password_new_title: 'New',
  profile_password_confirm_title: 'Confirm',
  login_identification_label: 'Email',
  cp_passwords_do_not_match: "Passwords don't match",
});

/**
 * The async act waits for the form's validation, which settles in promises, before the next step
 * looks at the screen.
 */
const type = (field: string, text: string) =>
  act(async () => fireEvent.changeText(screen.getByLabelText(field), text));
const save = () => act(async () => fireEvent.press(screen.getByText('Save')));

beforeEach(() => {
  // The mock is shared by all cases, so calls from an earlier one would spoil the counts.
  jest.mocked(passwordReset).mockClear();
  render(
    <Provider store={store}>
      <ResetPassword />
    </Provider>,
  );
});

it.each([
  ['New', 'Confirm'],
  ['Confirm', 'New'],
])('misses a password as long as only "%s" is there, and then saves it', async (first, second) => {
  await type('Email', 'ann@example.com');
  await type(first, 'Mill4Lane');
  await save();
  // Only one field is empty, but both carry the message.
  expect(screen.getAllByText('Password is required')).toHaveLength(2);
  expect(passwordReset).not.toHaveBeenCalled();
  await type(second, 'Mill4Lane');
  await save();
  expect(passwordReset).toHaveBeenCalledTimes(1);
});

it('lets people correct either of two different passwords', async () => {
  await type('Email', 'ann@example.com');
  await type('New', 'Mill4Lane');
  await type('Confirm', 'Mill4Lake');
  await save();
  expect(screen.getByText("Passwords don't match")).toBeTruthy();
  await type('New', 'Mill4Lake');
  // Editing the first field alone has to remove the mismatch, since the save button is disabled
  // while errors remain.
  expect(screen.queryByText("Passwords don't match")).toBeNull();
  await save();
  // The last argument is the version of newly accepted terms, and none were accepted here.
  expect(passwordReset).toHaveBeenCalledWith('ann@example.com', 'Mill4Lake', undefined);
});

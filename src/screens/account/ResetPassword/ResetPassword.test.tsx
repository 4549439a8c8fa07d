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
  profile_password_confirm_title: 'Confirm',
});

it('misses a password as long as it is not there twice', async () => {
  render(
    <Provider store={store}>
      <ResetPassword />
    </Provider>,
  );
  await act(async () => fireEvent.changeText(screen.getByLabelText('Confirm'), 'Mill4Lane'));
  await act(async () => fireEvent.press(screen.getByText('Save')));
  expect(screen.getAllByText('Password is required')).toHaveLength(2);
  expect(passwordReset).not.toHaveBeenCalled();
});

import { Toast, ToastControl } from '@/design-system';
import { Colors } from '@/design-system/theme';
import { ToastIds } from '@/foundation/constants';
import { tx } from '@/localization';

/** Confirms on the screen below the forgotten password that help is on its way. */
export function ForgotPasswordToast() {
  return (
    <ToastControl id={ToastIds.forgotPasswordEmail}>
      <Toast
        position="bottom"
        text={tx('forgot_password_email_sent_message')}
        style={{ backgroundColor: Colors.dark }}
      />
    </ToastControl>
  );
}

/*
 * Holds the state and actions behind the help for a forgotten login. A valid submit runs through
 * `requestReset` to `startReset`, which reduces the server's answer to one of three outcomes:
 * sent, a message that asks for a phone call, or nothing left to do. `requestReset` then goes back
 * and shows a toast, opens the modal, or stays. `startReset` catches what the call throws, so the
 * pending flag goes down after a failed request too.
 */
import { useState } from 'react';
import { useForm } from 'react-hook-form';
import { Keyboard } from 'react-native';

import { isValidEmailAddress } from '@/design-system/forms';
import { ForgotPasswordRoutingParams, ModalIds, PhoneNumberFormat, ToastIds } from '@/foundation/constants';
import { ErrorDisplayType } from '@/foundation/constants/error-codes';
import { dialNumber } from '@/foundation/links';
import { kmLog, LogType, reasonOf } from '@/foundation/log';
import { useSupportContactData } from '@/hooks/useSupportContactData';
import { withLayoutAnimation } from '@/hooks/withLayoutAnimation';
import { useIsMounted } from '@/hooks/useIsMounted';
import { useOneAtATime } from '@/hooks/useOneAtATime';
import { navigateBack, useLocalRouteParams } from '@/navigation';
import { showDialog } from '@/platform/dialogs';
import { passwordResetStart } from '@/services/calls/profile';
import { hasRequestError, type ApiError } from '@/services/errors';
import { hideModal, showModal, showToast } from '@/state/app-slices';
import { whatToDo } from '../what-to-do';

interface ResetRequest {
  first_name: string;
  last_name: string;
  /** An e-mail address or a member number. */
  email: string;
}

const sectionsByParam: Partial<Record<string, Partial<typeof closed>>> = {
  [ForgotPasswordRoutingParams.forgotUserName]: { emailExpandState: true },
  [ForgotPasswordRoutingParams.forgotPassword]: { passwordExpandState: true },
};
const closed = { emailExpandState: false, passwordExpandState: false };

export function useForgotPassword() {
  const { openAccordion = '' } = useLocalRouteParams<'forgotPassword'>();
  // A param without an entry in `sectionsByParam` spreads `undefined`, which adds nothing, and
  // both sections start closed.
  const [accordionsStates, setAccordionsStates] = useState({ ...closed, ...sectionsByParam[openAccordion] });
  const [openedParam, setOpenedParam] = useState(openAccordion);
  // A param that changes while the screen is mounted opens its section during rendering, without
  // an effect. Storing it in `openedParam` ends the repetition, as the next render finds both
  // equal. The old state is spread first, so an open section stays open: with the e-mail section
  // open, a param for the password leaves both open.
  if (openedParam !== openAccordion) {
    setOpenedParam(openAccordion);
    setAccordionsStates({ ...accordionsStates, ...sectionsByParam[openAccordion] });
  }

  const { control, handleSubmit, setFocus } = useForm<ResetRequest>({
    defaultValues: { first_name: '', last_name: '', email: '' },
  });
  const [isResetRequestPending, setIsResetRequestPending] = useState(false);
  const [isPendingOpenUrl, setIsPendingOpenUrl] = useState(false);
  const isMounted = useIsMounted();

  const requestReset = async (typed: ResetRequest): Promise<void> => {
    setIsResetRequestPending(true);
    const outcome = await startReset(typed);
    setIsResetRequestPending(false);

    // Whoever left during the request is not taken back a second time but still gets the toast.
    // The modal is drawn by this screen, so it opens only while the screen is mounted.
    if (outcome === 'sent') {
      if (isMounted.current) navigateBack();
      showToast(ToastIds.forgotPasswordEmail);
    } else if (outcome && isMounted.current) {
      showModal(ModalIds.resetPasswordError, outcome.callUs);
    }
  };
  const submit = useOneAtATime(handleSubmit(requestReset));

  const numbers = useSupportContactData()?.supportPhoneNumbers;
  const supportNumber = numbers?.find(({ title }) => title === PhoneNumberFormat.FORGOT_PASSWORD);

  return {
    control,
    setFocus,
    accordionsStates,
    isResetRequestPending,
    isPendingOpenUrl,
    hideModal: () => hideModal(ModalIds.resetPasswordError),
    handleGoBack: navigateBack,

    handleUpdateAccordionState: (section: keyof typeof closed) =>
      withLayoutAnimation(() => setAccordionsStates(states => ({ ...states, [section]: !states[section] }))),

    handleCallUs: async () => {
      setIsPendingOpenUrl(true);
      await dialNumber(supportNumber?.description ?? '', 'FORGOT_PASSWORD')();
      setIsPendingOpenUrl(false);
    },

    handleSubmit: () => {
      Keyboard.dismiss();
      void submit();
    },
  };
}

/** Asks for the e-mail that resets a password. Nothing comes back when it was cancelled or the user knows already. */
async function startReset(typed: ResetRequest): Promise<'sent' | { callUs: string } | undefined> {
  try {
    const answer = await passwordResetStart(toPayload(typed));
    if ('status' in answer && answer.status === 'SUCCESS') return 'sent';

    const messages = hasRequestError(answer) ? answer.messages : [];
    // A message marked `CALL_US` wins over the others wherever it stands in the list, and is
    // looked for before `cancelled`.
    const callUs = messages.find(({ display_as }) => display_as === ErrorDisplayType.CALL_US)?.message;
    if (callUs) return { callUs };
    if (!answer.cancelled) reportUnexpected(messages[0]?.message ?? 'no success', messages[0]);
  } catch (error) {
    // Null: the app is too old, and an alert says so already.
    if (error !== null) reportUnexpected(reasonOf(error));
  }
  return undefined;
}

function toPayload({ first_name, last_name, email }: ResetRequest) {
  return {
    first_name: first_name.trim(),
    last_name: last_name.trim(),
    ...(isValidEmailAddress(email) ? { email } : { user_id: email.toUpperCase() }),
  };
}

/**
 * The user reads advice from `whatToDo`, while the reason goes to the log alone. `refusal` is
 * absent when the call threw or the answer had no messages.
 */
function reportUnexpected(reason: string, refusal?: ApiError): void {
  showDialog({ title: 'Error', message: whatToDo(refusal) });
  kmLog(LogType.Service, `Error resetting user password: ${reason}`);
}

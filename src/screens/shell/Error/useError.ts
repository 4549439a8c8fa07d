import { useState } from 'react';

import { navigateBack } from '@/navigation';
import { defaultCatcher, retryLastFailedAction, RetryRequestResult } from '@/services/errors';

// The same in every language: what failed may have been the texts.
export function useError() {
  const [errorTitle, setErrorTitle] = useState('Error');

  const onRetry = async () => {
    const result = await retryLastFailedAction().catch(defaultCatcher('retryLastFailedAction'));
    if (result === RetryRequestResult.succeeded) navigateBack();
    else setErrorTitle('Still not working, try again later');
  };
  return { errorTitle, buttonLabel: 'Try again', onRetry };
}

import { useNavigation } from 'expo-router';
import { useEffect, useEffectEvent, useState } from 'react';

import type { CardSession, CardSessionAnswer } from '@/client-library/records';
import type { WebViewProps } from '@/design-system/components/web-view';
import { useIsMounted } from '@/hooks/useIsMounted';
import { useThrottle } from '@/hooks/useThrottle';
import { navigateBack } from '@/navigation';
import { isCancelFunctionError } from '@/services/errors';
import { PaymentUrls } from '@/state/constants/payment';

interface CardPageHost {
  /** Opens a session for one card. Its answer names the page. Runs once, when the screen opens. */
  openSession: () => Promise<CardSessionAnswer>;
  /** There is no page: the call has failed, or its answer names none, and then there is no failure. */
  onNoPage: (failure?: unknown) => void;
  /** The card was accepted. For the server the session's id stands for it. */
  onAccepted: (sessionId: string) => unknown;
  onDeclined: () => void;
}

/**
 * The page on which a card is entered, so that its number never reaches the app. It ends on one of two addresses, and
 * only the first one counts. Then it is gone: `uri` is empty.
 */
export function useCardPage({ openSession, onNoPage, onAccepted, onDeclined }: CardPageHost) {
  const screen = useNavigation();
  const [session, setSession] = useState<CardSession>();
  const { throttleFunction } = useThrottle();
  const isMounted = useIsMounted();

  const open = useEffectEvent(() => {
    const go = (opened?: CardSession, failure?: unknown) => {
      if (opened) setSession(opened);
      else if (!isMounted.current) return;
      else if (!isCancelFunctionError(failure)) onNoPage(failure);
      // An earlier card or booking was done already. Where the app has not led there, the page below shows it.
      else if (screen.isFocused()) navigateBack();
    };
    openSession().then(
      (answer: Partial<CardSessionAnswer>) => go(answer.submission_context_data),
      (failure: unknown) => go(undefined, failure),
    );
  });
  useEffect(() => open(), []);

  const handleNavigationStateChange: WebViewProps['onNavigationStateChange'] = ({ url }, view) => {
    if (url !== PaymentUrls.success && url !== PaymentUrls.failure) return;
    // Nothing answers there.
    view.current?.stopLoading();
    throttleFunction(() => {
      if (!session) return;
      setSession(undefined);
      if (url === PaymentUrls.success) onAccepted(session.session_id);
      else onDeclined();
    }, SAME_RESULT_MS);
  };

  return { uri: session?.card_submission_url ?? '', handleNavigationStateChange };
}

/** A load is told of when it begins and when it ends. */
const SAME_RESULT_MS = 1000;

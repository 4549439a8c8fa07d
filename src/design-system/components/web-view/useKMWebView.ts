import { useFocusEffect } from 'expo-router';
import { useCallback, useEffect, useRef, useState } from 'react';

import {
  ModalIds,
  WebViewConstants,
  WebViewOptions,
  type ModalId,
  type WebViewOption,
} from '@/foundation/constants';
import { openUrl } from '@/foundation/links';
import { onReturnToApp } from '@/hooks/return-to-app';
import { useNextChance } from '@/hooks/useTryAgain';
import { onScreenBackPress } from '@/navigation/back-key';
import { getAppState } from '@/platform/app';
import { showDialog } from '@/platform/dialogs';
import type { NavigationState, WebViewHandle } from '@/platform/web-view';
import { showModal } from '@/state/app-slices';
import { isValidDomain, isWebAddress } from './addresses';

/** A page that is about to load. */
export interface NavigationRequest {
  url: string;
}

interface WebViewRules {
  /** The address or HTML that the view shows. */
  source?: string;
  option?: WebViewOption;
  validateDomains?: boolean;
  onShouldStartLoadWithRequest?: (url: string) => boolean;
  onDocumentRequest?: (url: string) => void;
  onBeforeUnload?: () => void;
}

const scripts: Partial<Record<WebViewOption, string>> = {
  [WebViewOptions.faq]: WebViewConstants.faqScript,
  [WebViewOptions.kPlusEnrollment]: WebViewConstants.kPlusEnrollmentScript,
  [WebViewOptions.message]: WebViewConstants.messageScript,
  [WebViewOptions.paymentMethod]: WebViewConstants.paymentMethodScript,
  [WebViewOptions.privacyPortal]: WebViewConstants.privacyPortalScript,
};

const BEFORE_UNLOAD = 'beforeunload';
const beforeUnloadScript = `window.addEventListener('beforeunload', () => {
  window.ReactNativeWebView.postMessage('${BEFORE_UNLOAD}');
}); true;`;

/** Loaded in the view, they would replace the page by an error. */
const mailOrCall = /^(mailto|tel):/i;

const faqAddress = new RegExp(WebViewConstants.faqIncludes);

/** Where a web view may go, what its pages get and what they tell. */
export function useKMWebView({
  source,
  option,
  validateDomains = true,
  onShouldStartLoadWithRequest,
  onDocumentRequest,
  onBeforeUnload,
}: WebViewRules) {
  const webviewRef = useRef<WebViewHandle>(null);
  /** Whether the view shows a page that was reached from another one. */
  const hasHistory = useRef(false);
  const [externalLink, setExternalLink] = useState<NavigationRequest>();
  /** The address outside the questions and answers that the user was told about. */
  const refusedPage = useRef('');

  /** The source that did not come, or has gone. */
  const [missing, setMissing] = useState<string>();
  const isTold = useRef(false);
  /** The source that has come back by itself after the phone had ended it. */
  const revived = useRef<string>(undefined);
  const loadAgain = useCallback(() => setMissing(undefined), []);
  useNextChance(loadAgain);
  useEffect(() => onReturnToApp(loadAgain), [loadAgain]);

  useFocusEffect(
    useCallback(
      () =>
        onScreenBackPress(() => {
          if (!webviewRef.current || !hasHistory.current) return false;
          webviewRef.current.goBack();
          return true;
        }),
      [],
    ),
  );

  const closeView = () => {
    hasHistory.current = false;
    setMissing(source);
  };

  /** Whoever closes the message tries again, and would get the next one. So it shows once. */
  const tellOnce = (message: ModalId) => {
    if (!isTold.current) showModal(message);
    isTold.current = true;
  };

  const onShouldLoadRequest = ({ url }: NavigationRequest): boolean => {
    refusedPage.current = '';
    isTold.current = false;
    if (url.endsWith('.pdf')) {
      handleIsOpeningLinkInBrowser(url);
      return false;
    }
    if (onShouldStartLoadWithRequest?.(url) === false) return false;
    if (mailOrCall.test(url)) {
      void openUrl(url);
      return false;
    }
    if (!validateDomains || isValidDomain(url)) return true;
    handleKnownExternalDomain(url);
    return false;
  };

  const handleIsOpeningLinkInBrowser = (url: string) => {
    if (onDocumentRequest) return onDocumentRequest(url);
    setExternalLink({ url });
    showModal(ModalIds.aboutToLeaveApp);
  };

  /** Keeps questions and answers among themselves. */
  const onNavigationChange = ({ url }: NavigationState) => {
    if (option !== WebViewOptions.faq || faqAddress.test(url)) return;
    webviewRef.current?.stopLoading();
    // A load is told of more than once.
    if (refusedPage.current === url) return;
    refusedPage.current = url;
    showDialog({ title: 'This link is not available in the app.' });
  };

  const injectScript = (script: string) => webviewRef.current?.injectJavaScript(script);

  const onLoad = () => {
    if (onBeforeUnload) injectScript(beforeUnloadScript);
    const script = option && scripts[option];
    if (script) injectScript(script);
  };

  return {
    webviewRef,
    /** A document that waits for the user's answer. */
    externalLink,
    /** The link may have been pressed again meanwhile, which is a new question. */
    onExternalLinkNavigationConcluded: (link = externalLink) =>
      setExternalLink(current => (current === link ? undefined : current)),
    supportMultipleWindows: option !== WebViewOptions.privacyPortal,
    onLoad,
    /** Has to hear of every change, so that the back key leaves the first page. */
    onHistoryChange: ({ canGoBack }: NavigationState) => {
      hasHistory.current = canGoBack;
    },
    onNavigationChange,
    /** There is no view until the page may come. */
    isMissing: missing !== undefined && missing === source,
    onError: () => {
      closeView();
      tellOnce(ModalIds.networkErrorModal);
    },
    onGone: () => {
      closeView();
      // Behind other apps the phone would end it again.
      if (getAppState() !== 'active') return;
      // A page that is too much for the phone would come and go without end.
      if (revived.current === source) return tellOnce(ModalIds.mainFallbackErrorModal);
      revived.current = source;
      setTimeout(loadAgain);
    },
    onShouldLoadRequest,
    onMessage: (data: string) => {
      if (data === BEFORE_UNLOAD) onBeforeUnload?.();
    },
  };
}

/** Policies of partners open in the browser. */
function handleKnownExternalDomain(url: string): void {
  if (url.includes('policies') && isWebAddress(url)) void openUrl(url);
}

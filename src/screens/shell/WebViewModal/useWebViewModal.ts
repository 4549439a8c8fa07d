import { addStylesToHtml } from '@/design-system/components/leave-app-modal';
import { icons, type IconName } from '@/design-system/icons';
import { ModalIds, WebViewCssStyles, WebViewOptions, type WebViewOption } from '@/foundation/constants';
import { useSupportContactData } from '@/hooks/useSupportContactData';
import { dismissToDashboard, navigateBack, useLocalRouteParams } from '@/navigation';
import { hideModalIfShown } from '@/state/app-slices';
import { selectModalVisible } from '@/state/selectors/app-ui';
import { selectKplusTermsAndConditions } from '@/state/selectors/content';
import { setUpdatedTermsAndConditionsAccepted } from '@/state/slices/account';
import { useAppSelector } from '@/state/use-app-selector';
import { isOwnPage } from './own-pages';

/** These show what the server sent as text, and no page. */
const loyaltyTerms: readonly unknown[] = [
  WebViewOptions.updateTermsAndConditions,
  WebViewOptions.kPlusTermsAndConditions,
];

export function useWebViewModal() {
  const params = useLocalRouteParams<'webViewModal'>();
  const { title, bottomButtonTitle, rightIconName } = params;
  const option = Object.values(WebViewOptions).find(known => known === params.option);
  const html = useTermsHtml(option);
  // A link can name the option too. Only the question itself leads to an answer.
  const isAskedToAccept =
    useAppSelector(selectModalVisible) === ModalIds.termsAndConditionsModal &&
    option === WebViewOptions.updateTermsAndConditions;

  const contacts = useSupportContactData();
  const isContactPage = [contacts?.termsOfUseUrl, contacts?.privacyPolicyUrl].includes(params.uri);
  const uri = params.uri && (isContactPage || isOwnPage(params.uri)) ? params.uri : undefined;

  return {
    uri,
    html,
    option,
    title,
    bottomButtonTitle,
    /** Whoever opens the page, there is a way out. */
    leftIconName: iconNamed(params.leftIconName) ?? 'back',
    rightIconName: iconNamed(rightIconName),

    handleBackNavigation: () =>
      params.shouldNavigateToDashboard === 'true' ? dismissToDashboard() : navigateBack(),

    onBottomButtonPress: () => {
      if (isAskedToAccept) {
        // The sign-in form waits for this below, and goes on by itself.
        setUpdatedTermsAndConditionsAccepted(true);
        hideModalIfShown(ModalIds.termsAndConditionsModal);
      }
      navigateBack();
    },
  };
}

function useTermsHtml(option: WebViewOption | undefined): string | undefined {
  const { kPlusTermsAndConditions: terms } = useAppSelector(selectKplusTermsAndConditions);
  return terms && loyaltyTerms.includes(option) ? addStylesToHtml(terms, WebViewCssStyles.kPlus) : undefined;
}

const iconNamed = (name: string | undefined): IconName | undefined =>
  name !== undefined && Object.hasOwn(icons, name) ? (name as IconName) : undefined;

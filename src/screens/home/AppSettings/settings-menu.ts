/*
 * Builds the rows of the settings screen for a region, each with its title, icons and a press
 * handler that navigates. Two small factories make them: `page` for screens of the app and
 * `webPage` for web views. Nothing navigates while the menu is built.
 */
import type { IconName } from '@/design-system';
import { RouteConstants, type RouteName } from '@/foundation/constants';
import { isUserRegionInUS } from '@/foundation/locale';
import { tx, type TextKey } from '@/localization';
import { navigateTo } from '@/navigation';

/**
 * The parameter tells ready text from text keys, so the compiler notices when a key is expected
 * and plain text is given.
 */
interface SettingsItem<Title extends string = string> {
  title: Title;
  onPress: () => void;
  iconName: IconName;
  leftIcon?: IconName;
}

interface SettingsMenu {
  menuItems: SettingsItem[];
  /** Web pages. Their titles are keys. */
  moreInfomationItems: SettingsItem<TextKey>[];
}

/**
 * The health data row is created for every region but added, as the last one, only for the US.
 * Elsewhere the spread of an empty array adds nothing, not even a gap.
 */
export function settingsMenu(region: string): SettingsMenu {
  const healthData = webPage(
    RouteConstants.consumerHealthDataWebViewModal,
    'app_settings_consumer_health_data_policy_link',
    'app_settings_consumer_health_data_policy_screen_title',
  );
  return {
    menuItems: [
      page(RouteConstants.appPreferences, tx('app_settings_pref', 'App Preferences'), 'filter3'),
      page(RouteConstants.privacyOptions, tx('app_settings_privacy', 'Privacy Options'), 'lock2'),
      page(RouteConstants.termsAndPolicies, tx('app_settings_terms', 'Terms and Policies'), 'book2'),
    ],
    moreInfomationItems: [
      webPage(
        RouteConstants.privacyWebViewModal,
        'app_settings_privacy_policy_link',
        'app_settings_privacy_policy_screen_title',
      ),
      webPage(
        RouteConstants.globalPrivacyPortalWebViewModal,
        'app_settings_global_privacy_portal_link',
        'app_settings_global_privacy_portal_screen_title',
      ),
      ...(isUserRegionInUS(region) ? [healthData] : []),
    ],
  };
}

/**
 * Expects a title that is already translated.
 */
const page = (pathname: RouteName, title: string, leftIcon: IconName): SettingsItem => ({
  title,
  onPress: () => navigateTo({ pathname }),
  iconName: 'chevronRight',
  leftIcon,
});

/**
 * Narrower than `RouteName`, so only these three routes can be given the web view's parameters.
 */
type WebPage = 'privacyWebViewModal' | 'globalPrivacyPortalWebViewModal' | 'consumerHealthDataWebViewModal';

/**
 * Takes two keys: `title` stays a key for the list to translate, while `screenTitle` is translated
 * on press, in the language of that moment.
 */
const webPage = (pathname: WebPage, title: TextKey, screenTitle: TextKey): SettingsItem<TextKey> => ({
  title,
  // The page's way back leads here.
  onPress: () =>
    navigateTo({ pathname, params: { navigateRoute: RouteConstants.appSettings, title: tx(screenTitle) } }),
  iconName: 'chevronRight',
});

/*
 * Lists the support phone numbers and further options as two sections of rows to press. The screen
 * starts the loading of the contacts, but draws only what the selector finds in the store. A press
 * goes through choose, which reports the option to analytics if its type is known there and then
 * runs the option's own onPress.
 */
import { TouchableOpacity, View } from 'react-native';

import { AnalyticsAction, trackActionForAdobe } from '@/analytics';
import { FirstLine, Icon, Screen, Text } from '@/design-system';
import { Colors, IconSize } from '@/design-system/theme';
import type { PhoneTypeName } from '@/foundation/constants/phone-types';
import { useTryAgain } from '@/hooks/useTryAgain';
import { tx } from '@/localization';
import { loadSupportContacts } from '@/services/support-numbers';
import { selectHelpAndCustomerSupport, type SupportOption } from '@/state/selectors/support';
import { useAppSelector } from '@/state/use-app-selector';
import { styles, SupportContactTestIDs } from './styles';

/** Whom to call in the user's region, and where to read on. */
export function SupportContact() {
  const { phoneNumbers, moreOptions } = useAppSelector(selectHelpAndCustomerSupport);
  // The result is not used here: the rows change when the selector's value does.
  useTryAgain('whom to call', (_, options) => loadSupportContacts(options), { isQuiet: true });
  return (
    <Screen hasFields={false} testID={SupportContactTestIDs.container}>
      <View style={styles.header} testID={SupportContactTestIDs.header}>
        <Text variant="headingLgBold" accessibilityRole="header">
          {tx('customer_support_header_prefix')}
        </Text>
      </View>
      <Section title={tx('customer_settings_call_section_header')} items={phoneNumbers} />
      <Section title={tx('customer_settings_more_options_section_header_prefix')} items={moreOptions} />
    </Screen>
  );
}

/**
 * One shape serves both lists, as a subtitle may be absent.
 */
interface SectionProps {
  title: string;
  items: (SupportOption & { subtitle?: string })[];
}

/**
 * An empty list removes the heading along with the rows. The comparison matters: a bare length of
 * 0 would be rendered as text outside a Text, which React Native does not allow. Titles are the
 * keys of the rows, so they must differ within a section, and a subtitle must differ from its
 * title for the same reason.
 */
const Section = ({ title, items }: SectionProps) =>
  items.length > 0 && (
    <>
      <View style={styles.band}>
        <Text variant="allCaps" accessibilityRole="header">
          {title}
        </Text>
      </View>
      {items.map((item, index) => (
        <TouchableOpacity
          key={item.title}
          accessibilityRole="button"
          onPress={() => choose(item)}
          style={styles.row}
          testID={`SupportContact_SectionItem${index}`}
        >
          <FirstLine variant="headingLg">
            <Icon name={item.iconName} size={IconSize.large} color={Colors.primary1} />
          </FirstLine>
          <View style={styles.texts}>
            {[item.title, item.subtitle].map(
              text =>
                text && (
                  <Text key={text} variant="headingLg" color={Colors.primary1}>
                    {text}
                  </Text>
                ),
            )}
            <Text variant="bodySm">{item.description}</Text>
          </View>
        </TouchableOpacity>
      ))}
    </>
  );

/**
 * Partial, because a type may go without an action. The keys are checked against PhoneTypeName, so
 * a misspelt one does not compile.
 */
const actions: Partial<Record<PhoneTypeName, string>> = {
  CONTACT_US: AnalyticsAction.tapOnCustomerServiceLink,
  DISABILITIES: AnalyticsAction.tapOnCustomerWithDisabilities,
  ROADSIDE_ASSISTANCE: AnalyticsAction.tapOnRoadsideAssistanceLink,
  KPLUS: AnalyticsAction.tapOnKovaraPlusLink,
  FAQ_LINK: AnalyticsAction.tapOnGetAnswerFromFaq,
};

/**
 * The action is reported before onPress, which may lead away from the screen. A type without an
 * entry skips the report, but the press still works.
 */
function choose({ type, onPress }: SupportOption): void {
  const action = actions[type];
  if (action) trackActionForAdobe({ action });
  onPress();
}

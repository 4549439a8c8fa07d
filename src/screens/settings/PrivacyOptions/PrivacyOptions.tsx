/*
 * Draws the privacy options page from the lists that usePrivacyOptions builds: switches, buttons
 * that clear data, and links to policies. The page keeps no state of its own; a press goes to the
 * hook, and the new status comes back with the next render. A help icon hands its row's modalId to
 * handleTooltipClick, which opens the matching dialog among those in the modals slot.
 */
import { View } from 'react-native';

import { BackHeader } from '@/components/BackHeader';
import { IconButton, MenuItem, Screen, Text, TextButton, Toggle } from '@/design-system';
import { SectionContainer } from '@/design-system/components/sections';
import { Colors, IconSize } from '@/design-system/theme';
import { ToastIds, type ModalId } from '@/foundation/constants';
import { tx, type TextKey } from '@/localization';
import { PrivacyModals } from './PrivacyModals';
import { styles, testIds } from './styles';
import { usePrivacyOptions, type SwitchRow } from './usePrivacyOptions';

/** What the app may tell about its user, and what it keeps on the phone. */
export function PrivacyOptions() {
  // Called once and shared with PrivacyModals through the spread. A second call in the dialogs
  // would create separate switch states, which would not follow the ones shown on the page.
  const options = usePrivacyOptions();
  const { securityList, toggleList, buttonList, moreInfomationItems, handleTooltipClick } = options;
  return (
    <Screen
      header={
        <BackHeader
          title={tx('app_settings_privacy')}
          onPressBack={options.doHandleBack}
          testID={testIds.HeaderTestID}
        />
      }
      toasts={{
        [ToastIds.clearedStoredMobileAnalyticsAndAppHistoricalData]: tx(
          'right_to_be_forgotten_success_toast',
        ),
      }}
      modals={<PrivacyModals {...options} />}
    >
      {securityList.length > 0 && (
        <Section title="privacy_options_section_title_security">
          {securityList.map(row => (
            <ToggleRow key={row.testId} {...row} onHelp={handleTooltipClick} testIdEnd="-security" />
          ))}
        </Section>
      )}
      <Section title="privacy_options_section_title_managing_data_">
        {toggleList.map(row => (
          <ToggleRow key={row.testId} {...row} onHelp={handleTooltipClick} />
        ))}
      </Section>
      <Section title="privacy_options_section_title_clearing_data">
        {buttonList.map(({ label, onPress, modalId, testId }) => (
          <View key={testId} style={styles.row} testID={`${testId}-container`}>
            <HelpButton
              about={tx(label)}
              onPress={() => handleTooltipClick(modalId)}
              testID={`${testId}-button-tooltip`}
            />
            <TextButton
              title={tx(label)}
              onPress={onPress}
              style={styles.label}
              labelStyle={styles.labelText}
              testID={`${testId}-label`}
            />
          </View>
        ))}
      </Section>
      <Section title="privacy_options_section_title_more_info">
        {moreInfomationItems.map(({ title, onPress }) => (
          <MenuItem
            key={title}
            title={tx(title)}
            onPress={onPress}
            trailingIconName="chevronRight"
            textColor={Colors.primaryBlack}
            containerStyle={styles.menuRow}
          />
        ))}
      </Section>
    </Screen>
  );
}

/**
 * Draws its frame even without children, which is why the security section is left out by the
 * caller when its list is empty.
 */
const Section = ({ title, children }: { title: TextKey; children: React.ReactNode }) => (
  <SectionContainer title={tx(title)} titleTextProps={{ variant: 'allCaps' }}>
    {children}
  </SectionContainer>
);

/**
 * Takes a row just as the hook builds it, so a list entry can be spread straight into the props.
 */
interface ToggleRowProps extends SwitchRow {
  onHelp: (id: ModalId) => void;
  /** What all its test ids end with. */
  testIdEnd?: string;
}

/**
 * The switch is controlled: it shows status, so a change that the hook turns down leaves it where
 * it was. Test ids are put together from stem, part and ending: "PrivacyOptionsToggle-biometrics"
 * with the ending "-security" gives "PrivacyOptionsToggle-biometrics-toggle-security" for the
 * switch.
 */
function ToggleRow({ title, status, toggle, modalId, testId, onHelp, testIdEnd = '' }: ToggleRowProps) {
  // Serves as the visible title and as the spoken label of both the switch and the help icon, so
  // the three can't drift apart.
  const text = tx(title);
  return (
    <View style={styles.row} testID={`${testId}-container${testIdEnd}`}>
      <HelpButton
        about={text}
        onPress={() => onHelp(modalId)}
        testID={`${testId}-toggle-tooltip${testIdEnd}`}
      />
      <Text variant="bodyLg" flexStyle={styles.title} testID={`${testId}-title${testIdEnd}`}>
        {text}
      </Text>
      <Toggle
        value={status}
        onValueChange={toggle}
        accessibilityLabel={text}
        testID={`${testId}-toggle${testIdEnd}`}
      />
    </View>
  );
}

/**
 * The icon looks the same in each row, so its spoken label adds the row's name after the general
 * words; otherwise a screen reader couldn't tell one from another.
 */
const HelpButton = ({ about, ...button }: { about: string; onPress: () => void; testID: string }) => (
  <IconButton
    {...button}
    name="info"
    size={IconSize.medium}
    color={Colors.primary1}
    viewStyle={styles.help}
    buttonAccessibilityLabel={`${tx('privacy_options_section_title_more_info')}: ${about}`}
  />
);

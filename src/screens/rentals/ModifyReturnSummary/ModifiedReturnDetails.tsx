/*
 * Shows the return time and the branch of the rental ticket in the store, with a pencil that leads
 * back to the first step and a link that dials the branch. It takes no props: the ticket is read
 * through a selector, so the section follows the store when the ticket changes.
 */
import { View } from 'react-native';

import { IconButton, Text, TextButton } from '@/design-system';
import { ReservationSection } from '@/design-system/components/sections';
import { Colors, IconSize } from '@/design-system/theme';
import { RouteConstants } from '@/foundation/constants';
import { getFormattedLocaleReturnDateString } from '@/foundation/dates';
import { dialNumber } from '@/foundation/links';
import { tx } from '@/localization';
import { dismissToScreen } from '@/navigation';
import { formatReturnLocationAddress } from '@/state/formatters/addresses';
import { selectRentalTicket } from '@/state/selectors/profile-session';
import { useAppSelector } from '@/state/use-app-selector';
import { styles } from './styles';

export const ModifiedReturnDetailsTestIDs = {
  section: 'ModifiedReturnDetailsSection',
  icon: 'ModifiedReturnDetailsIcon',
  link: 'ModifiedReturnDetailsLink',
} as const;

/** When and where the car will come back. */
export function ModifiedReturnDetails() {
  // Without a ticket the empty object leaves both names undefined. The section still renders then,
  // with its headings and an empty time, but without address lines or a phone link.
  const { return_time: returnTime, return_location: branch } = useAppSelector(selectRentalTicket) ?? {};
  // Just the first phone of the branch is used. An empty string stands for no number, and the link
  // is left out for it below.
  const phoneNumber = branch?.phones?.[0]?.formatted_phone_number ?? '';
  // Name, first street line and formatted address, in the order in which they are shown. Missing
  // ones are filtered out before rendering, so a branch without a street leaves no blank row. The
  // text also serves as the React key, which counts on the lines differing from each other.
  const lines = [
    branch?.name,
    branch?.address?.street_addresses?.[0],
    formatReturnLocationAddress(branch?.address),
  ];
  return (
    <ReservationSection
      title={tx('on_rent_modified_return_details')}
      testID={ModifiedReturnDetailsTestIDs.section}
    >
      <View style={[styles.block, styles.beside]}>
        <View style={styles.fill}>
          <Text variant="bodyBold">{tx('on_rent_date_time')}</Text>
          <Text>{returnTime ? getFormattedLocaleReturnDateString(returnTime) : ''}</Text>
        </View>
        <IconButton
          name="edit1"
          size={IconSize.large}
          color={Colors.primary1}
          buttonAccessibilityLabel={tx('profile_edit_action_title')}
          viewStyle={styles.edit}
          onPress={() => dismissToScreen({ pathname: RouteConstants.modifyMyReturn })}
          testID={ModifiedReturnDetailsTestIDs.icon}
        />
      </View>
      <View style={[styles.block, styles.lined]}>
        <Text variant="bodyBold">{tx('on_rent_return_location')}</Text>
        {lines.filter(Boolean).map(line => (
          <Text key={line}>{line}</Text>
        ))}
        {phoneNumber !== '' && (
          <TextButton
            title={phoneNumber}
            textSize="medium"
            underlined
            style={styles.link}
            onPress={dialNumber(phoneNumber)}
            testID={ModifiedReturnDetailsTestIDs.link}
          />
        )}
      </View>
    </ReservationSection>
  );
}

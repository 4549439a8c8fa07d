/*
 * Lays out the question whether the address in the draft still holds: the address as read-only
 * text, and below it one button to keep it and one to change it. It has no state of its own; both
 * answers go back through the callbacks, and the caller decides what is shown next.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { Button, Icon, Screen, Text } from '@/design-system';
import { FormTextField } from '@/design-system/forms';
import { Colors, IconSize } from '@/design-system/theme';
import { tx } from '@/localization';
import { StepsSection } from '../form/StepsSection';
import { EnrollmentStep2TestIDs, styles } from './styles';

interface HasFoundAddressProps {
  header: ReactNode;
  /**
   * The street lines joined by blanks, without city or postal code; undefined while the draft has
   * no address.
   */
  mockAddress?: string;
  handleKeepAddress: () => void;
  handleChangeAddress: () => void;
}

/** Who has rented before need not type the address again. */
export const HasFoundAddress = ({
  header,
  mockAddress,
  handleKeepAddress,
  handleChangeAddress,
}: HasFoundAddressProps) => (
  <Screen
    header={header}
    hasFields={false}
    footer={
      <>
        <Button
          label={tx('enroll_step_2_match_address_keep_title')}
          width="100%"
          onPress={handleKeepAddress}
        />
        <Button
          variant="secondary"
          label={tx('enroll_step_2_match_address_change_title')}
          width="100%"
          onPress={handleChangeAddress}
        />
      </>
    }
    testID={EnrollmentStep2TestIDs.hasFoundAddress}
  >
    <StepsSection currentStep="2" withoutDivider>
      <View style={styles.icon}>
        <Icon name="profileAddress" size={IconSize.xxLarge} color={Colors.primary1} />
      </View>
      <Text variant="headingMd">{tx('enroll_keep_this_address')}</Text>
    </StepsSection>
    <FormTextField label={tx('enroll_current_address')} content={mockAddress} style={styles.address} />
  </Screen>
);

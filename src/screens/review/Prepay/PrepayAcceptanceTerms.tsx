/*
 * Draws a checkbox whose title is a sentence with a link inside it. It keeps no state: the caller
 * passes the tick in and changes it when the box is pressed.
 */
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';

import { Checkbox } from '@/design-system';
import { TextLink } from '@/design-system/components/text-link';
import { Padding } from '@/design-system/theme';
import { tx, txWithComponents } from '@/localization';

/**
 * The link's id is fixed, while the caller chooses that of the box.
 */
export const PrepayAcceptanceTermsTestIds = { policies: 'prepayAcceptanceTermsPolicies' } as const;

interface PrepayAcceptanceTermsProps {
  /** Of the box. */
  testID: string;
  /**
   * The box stays as it is until the caller passes a new value.
   */
  isAccepted: boolean;
  onPressCheckbox: () => void;
  onPressPrepayPolicies: () => void;
  /**
   * Comes after the row's own padding, so it can override it, as the modal does with a
   * paddingHorizontal of 0.
   */
  style?: StyleProp<ViewStyle>;
}

/** The tick for the terms of paying now. */
export const PrepayAcceptanceTerms = ({
  testID,
  isAccepted,
  onPressCheckbox,
  onPressPrepayPolicies,
  style,
}: PrepayAcceptanceTermsProps) => (
  <Checkbox
    testID={testID}
    status={isAccepted ? 'checked' : 'unchecked'}
    onPress={onPressCheckbox}
    style={[styles.row, style]}
    title={
      <>
        {txWithComponents('review_prepay_policies_read', null, {
          policies: (
            <TextLink
              variant="bodySmBold"
              text={tx('review_prepay_policies')}
              onClick={onPressPrepayPolicies}
              testID={PrepayAcceptanceTermsTestIds.policies}
            />
          ),
        })}
      </>
    }
  />
);

const styles = StyleSheet.create({
  row: { paddingVertical: Padding.xxxSmall, paddingHorizontal: Padding.xxSmall },
});

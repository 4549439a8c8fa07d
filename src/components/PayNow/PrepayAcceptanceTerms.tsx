/*
 * Shows a checkbox whose title is a sentence with a link in it. The owner holds the state, and the
 * tick moves only when isAccepted comes back changed. The link has a handler of its own, apart
 * from that of the box.
 */
import { Checkbox } from '@/design-system';
import { TextLink } from '@/design-system/components/text-link';
import { Padding } from '@/design-system/theme';
import { tx, txWithComponents } from '@/localization';

export const PrepayAcceptanceTermsTestIds = { policies: 'prepayAcceptanceTermsPolicies' } as const;

export interface PrepayAcceptanceTermsProps {
  /** Of the box. */
  testID: string;
  isAccepted: boolean;
  /**
   * Gets no new state, unlike the onChange of OneWayCheckbox, so the owner has to work it out.
   */
  onPressCheckbox: () => void;
  onPressPrepayPolicies: () => void;
}

/** The tick for the terms of paying now. */
export const PrepayAcceptanceTerms = ({
  testID,
  isAccepted,
  onPressCheckbox,
  onPressPrepayPolicies,
}: PrepayAcceptanceTermsProps) => (
  <Checkbox
    testID={testID}
    status={isAccepted ? 'checked' : 'unchecked'}
    onPress={onPressCheckbox}
    style={{ paddingVertical: Padding.xxxSmall }}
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

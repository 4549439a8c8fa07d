/*
 * Draws the question about the purpose of the trip, with the name of the account in it, above two
 * buttons of equal width. The answer no runs onSelectNo, and what follows from it is left to
 * useTravelPurposeSection.
 */
import { StyleSheet, View } from 'react-native';

import { Button, Text } from '@/design-system';
import { Colors, Spacing, Strokes } from '@/design-system/theme';
import { tx } from '@/localization';
import { rowStyles } from './styles';
import { useTravelPurposeSection } from './useTravelPurposeSection';

export const TravelPurposeSectionTestIds = { yes: 'travelPurposeYes', no: 'travelPurposeNo' } as const;

/** Asks whether the trip is for the company whose account is booked with. */
export function TravelPurposeSection({ accountName }: { accountName?: string }) {
  const { onSelectNo } = useTravelPurposeSection();
  // Without an account name, an empty string fills its place in the question. The explicit space
  // keeps the question and the bold words apart, since JSX drops the line break between them.
  return (
    <View style={[rowStyles.row, styles.section]}>
      <Text variant="allCaps">{tx('reservation_review_travel_purpose_section_title')}</Text>
      <Text>
        {tx('reservation_review_travel_purpose_question', null, { name: accountName ?? '' }, true)}{' '}
        <Text variant="bodyBold">
          {tx(
            'reservation_review_travel_purpose_question_no',
            '{reservation_review_travel_purpose_question_no}',
          )}
        </Text>
      </Text>
      <View style={styles.buttons}>
        <View style={styles.button}>
          <Button
            size="medium"
            width="100%"
            label={tx('review_travel_purpose_segmented_control_first_title')}
            touchableContainerStyle={styles.asHighAsOutlined}
            testID={TravelPurposeSectionTestIds.yes}
          />
        </View>
        <View style={styles.button}>
          <Button
            size="medium"
            variant="secondary"
            width="100%"
            label={tx('review_travel_purpose_segmented_control_second_title')}
            onPress={onSelectNo}
            testID={TravelPurposeSectionTestIds.no}
          />
        </View>
      </View>
    </View>
  );
}

/**
 * With flex 1 on both, the buttons share the row evenly however long their labels are. The thin
 * border on the filled button makes up for the outline of the one beside it, so that the two are
 * equally high.
 */
const styles = StyleSheet.create({
  section: { gap: Spacing.nano },
  buttons: { flexDirection: 'row', gap: Spacing.nano },
  button: { flex: 1 },
  asHighAsOutlined: { borderWidth: Strokes.thin, borderColor: Colors.primary1 },
});

/*
 * Draws a notice with an icon, a title and a text, all of them fixed. It knows nothing of the
 * branch, so the caller has to decide whether the notice applies before rendering it.
 */
import { View } from 'react-native';

import { Icon, Text } from '@/design-system';
import { IconSize } from '@/design-system/theme';
import { tx } from '@/localization';
import { DetailsSection } from './DetailsSection';
import { NeedPickUpIds, styles } from './styles';

interface NeedPickUpProps {
  /**
   * Marks the section as a whole; icon, title and text have ids of their own.
   */
  testId?: string;
}

/** The branch fetches its customers. */
export function NeedPickUp({ testId }: NeedPickUpProps) {
  return (
    <DetailsSection title={tx('location_details_pickup_header')} testId={testId}>
      <View style={styles.section}>
        <View style={styles.pickUpTitle}>
          <Icon name="carWithDots" size={IconSize.xxxLarge} testID={NeedPickUpIds.iconId} />
          <Text variant="headingMdBold" flexStyle={styles.pickUpTitleText} testID={NeedPickUpIds.titleId}>
            {tx('location_details_pickup_title')}
          </Text>
        </View>
        <Text testID={NeedPickUpIds.textId}>{tx('location_details_pickup_body')}</Text>
      </View>
    </DetailsSection>
  );
}

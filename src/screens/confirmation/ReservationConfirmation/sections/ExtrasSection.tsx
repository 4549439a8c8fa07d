/*
 * Lists the extras of the booking in one block per section, or a single block saying there are
 * none when the list is empty.
 */
import { View } from 'react-native';

import { Text } from '@/design-system';
import { Colors } from '@/design-system/theme';
import { tx } from '@/localization';
import type { ExtrasDataSection } from '@/state/formatters/extras-sections';
import { styles } from './styles';

interface ExtrasSectionProps {
  /**
   * Drawn in the order given. The type is the key of a section, so it must not occur twice. Within
   * a section the index is added to the code, so code A listed twice gives the keys A0 and A1.
   */
  formattedExtrasData: ExtrasDataSection[];
}

/** What comes along with the car. */
export const ExtrasSection = ({ formattedExtrasData }: ExtrasSectionProps) =>
  formattedExtrasData.length > 0 ? (
    formattedExtrasData.map(({ type, title, data }) => (
      <View key={type} style={styles.block}>
        <Text variant="allCaps">{title}</Text>
        {data.map(({ code, name }, index) => (
          <Text key={`${code}${index}`}>{name}</Text>
        ))}
      </View>
    ))
  ) : (
    <View style={styles.block}>
      <Text variant="allCaps">{tx('reservation_review_added_extras_section_title')}</Text>
      <Text color={Colors.secondary7}>{tx('review_modify_no_extras_title')}</Text>
    </View>
  );

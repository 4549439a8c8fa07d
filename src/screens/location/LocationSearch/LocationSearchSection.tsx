import { View } from 'react-native';

import { Text, TextButton } from '@/design-system';
import { maxLocationShown } from '@/components/LocationSearch/location-search';
import { tx } from '@/localization';
import { listStyles as styles } from './styles';

export interface LocationSearchSectionProps {
  title: string;
  /** Only of a section that can be folded. */
  numberOfLocations?: number;
  showMoreLocations?: boolean;
  handleToggleMoreSection?: () => void;
}

/** The title of a section, with a link to the rows that don't show yet. */
export function LocationSearchSection({
  title,
  numberOfLocations = 0,
  showMoreLocations = false,
  handleToggleMoreSection,
}: LocationSearchSectionProps) {
  const hidden = numberOfLocations - maxLocationShown;
  return (
    <View style={styles.band}>
      <Text variant="bodySmBold" accessibilityRole="header" flexStyle={styles.title}>
        {title}
      </Text>
      {hidden > 0 && (
        <TextButton
          title={
            showMoreLocations
              ? tx('truck_locations_section_show_less')
              : `${tx('truck_locations_section_show_more')} (${hidden})`
          }
          textSize="small"
          onPress={handleToggleMoreSection}
        />
      )}
    </View>
  );
}

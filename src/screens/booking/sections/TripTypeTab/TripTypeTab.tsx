import { Pressable, View } from 'react-native';

import { Text } from '@/design-system';
import { Colors } from '@/design-system/theme';
import { tx } from '@/localization';
import { TripTypesList, type TripType } from '@/state/constants/action-keys';
import { styles } from './styles';

interface TripTypeTabProps {
  selectedTab: TripType;
  /** Also runs for a press on the selected tab. */
  onChangeSelectedTab: (tripType: TripType) => void;
}

/** Round trip or one-way. */
export function TripTypeTab({ selectedTab, onChangeSelectedTab }: TripTypeTabProps) {
  return (
    <View accessibilityRole="tablist" style={styles.tabs}>
      {tabs.map(({ tripType, title, shadow }) => {
        const isSelected = tripType === selectedTab;
        return (
          <Pressable
            key={tripType}
            accessibilityRole="tab"
            accessibilityState={{ selected: isSelected }}
            onPress={() => onChangeSelectedTab(tripType)}
            style={[styles.tab, isSelected ? styles.selected : styles.unselected]}
          >
            <Text
              variant={isSelected ? 'bodySmBold' : 'bodySm'}
              color={isSelected ? Colors.primaryBlack : Colors.primary1}
              textAlign="center"
              maxFontSizeMultiplier={LARGEST_IN_TAB}
            >
              {tx(title)}
            </Text>
            {!isSelected && <View style={[styles.shadow, shadow]} />}
          </Pressable>
        );
      })}
    </View>
  );
}

/** The longest word, "EINWEGMIETE", has room at this size also on a small phone. */
const LARGEST_IN_TAB = 1.5;

/** Each with the shadow that the other one casts on it. */
const tabs = [
  { tripType: TripTypesList.ROUND_TRIP, title: 'reservation_ldt_roundtrip_tab', shadow: styles.rightShadow },
  { tripType: TripTypesList.ONE_WAY, title: 'reservation_ldt_oneway_tab', shadow: styles.leftShadow },
] as const;

/*
 * Draws one item of the list: a header with the letter, then a row for each country. Heights are
 * the shared constants times `textScale`, the same sum that `sectionLayout` makes. A margin or
 * another height added here would make the list scroll to the wrong place. Rows keep no state: the
 * region code decides the selection, and a press hands the whole country up.
 */
import { Pressable, View } from 'react-native';

import type { Country } from '@/client-library/records';
import { Text } from '@/design-system';
import { Flag } from '@/design-system/components/phone-input';
import { Colors } from '@/design-system/theme';
import { ITEM_HEIGHT, SECTION_HEADER_HEIGHT, type CountrySection } from './country-sections';
import { styles } from './styles';

interface SectionViewProps {
  section: CountrySection;
  selectedRegionCode: string;
  hasDialingCodes: boolean;
  /** Rows have a fixed height, but for people who read larger text. */
  textScale: number;
  onSelectCountry: (country: Country) => void;
}

/** A letter, and the countries that begin with it. */
export function SectionView({
  section,
  selectedRegionCode,
  hasDialingCodes,
  textScale,
  onSelectCountry,
}: SectionViewProps) {
  // At scale 1 a section of three countries is 45 + 3 × 50 = 195 high, at scale 1.5 it is 292.5.
  return (
    <View>
      <View style={[styles.sectionHeader, { height: SECTION_HEADER_HEIGHT * textScale }]}>
        <Text variant="bodyBold" accessibilityRole="header">
          {section.title}
        </Text>
      </View>
      {section.data.map((country, index) => (
        <Item
          key={country.country_code}
          country={country}
          isSelected={country.country_code === selectedRegionCode}
          isLast={index === section.data.length - 1}
          hasDialingCode={hasDialingCodes}
          height={ITEM_HEIGHT * textScale}
          onSelectCountry={onSelectCountry}
        />
      ))}
    </View>
  );
}

interface ItemProps {
  country: Country;
  isSelected: boolean;
  isLast: boolean;
  hasDialingCode: boolean;
  /**
   * Already multiplied by the text scale, so it must not be scaled again.
   */
  height: number;
  onSelectCountry: (country: Country) => void;
}

function Item({ country, isSelected, isLast, hasDialingCode, height, onSelectCountry }: ItemProps) {
  const color = isSelected ? Colors.primaryWhite : Colors.primaryBlack;
  // A country without content leaves its dialling code empty, but the minimum width of that text
  // still keeps the names in line.
  return (
    <Pressable
      accessibilityRole="button"
      aria-selected={isSelected}
      onPress={() => onSelectCountry(country)}
      style={[styles.item, { height }, !isLast && styles.separated, isSelected && styles.selected]}
    >
      <Flag countryCode={country.country_code} />
      {hasDialingCode ? (
        <Text color={color} flexStyle={styles.dialingCode}>
          {country.country_content?.dialing_code}
        </Text>
      ) : (
        <View style={styles.spacer} />
      )}
      <Text color={color} maxLines={2} flexStyle={styles.countryName}>
        {country.country_name}
      </Text>
    </Pressable>
  );
}

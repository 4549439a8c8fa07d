/*
 * Draws the loyalty card as three layers: a row with logo and tier, a decorative strip, and a row
 * with name and member number. The hook reads the member from the store, and the tier then selects
 * the colours and the tier text from the tables in the styles. Entry draws each pair of label and
 * value in the card's text colour.
 */
import { Image, View, type StyleProp, type ViewStyle } from 'react-native';

import { Icon, Text } from '@/design-system';
import { images, useTextSize } from '@/design-system/theme';
import { tx } from '@/localization';
import { DECORATIVE_K_WIDE_HEIGHT, loyaltyTierCardColors, loyaltyTierTexts, styles } from './styles';
import { useKLoyaltyCard } from './useKLoyaltyCard';

/** The member's card, in the colours of the tier. */
export function KLoyaltyCard({ containerStyle }: { containerStyle?: StyleProp<ViewStyle> }) {
  const { userFullName, loyaltyNumber, loyaltyTier } = useKLoyaltyCard();
  // Only the lower row reacts to large text, by being allowed to wrap; the logo row keeps its one
  // line.
  const { isTextLarge } = useTextSize();
  // One lookup gives all four colours, so they stay matched. Gold is the tier with black text, and
  // the logo is switched for it too, in the markup below.
  const { text, card, cardStrip, cardStripImage } = loyaltyTierCardColors[loyaltyTier];

  return (
    <View style={[styles.card, { backgroundColor: card }, containerStyle]}>
      <View style={styles.row}>
        <Image
          source={loyaltyTier === 'Gold' ? images.kovaraLogoPlusDark : images.kovaraLogoPlus}
          resizeMode="contain"
          accessible={false}
          style={styles.logo}
        />
        <Entry
          isAtEnd
          color={text}
          label={tx('rewardsandbenefits_loyalty_tier')}
          value={tx(loyaltyTierTexts[loyaltyTier])}
        />
      </View>
      <View style={[styles.strip, { backgroundColor: cardStrip }]}>
        <Icon name="decorativeKWide" width="100%" height={DECORATIVE_K_WIDE_HEIGHT} color={cardStripImage} />
      </View>
      <View style={[styles.row, isTextLarge && styles.wrapping]}>
        <Entry color={text} label={tx('rewardsandbenefits_loyalty_name')} value={userFullName} />
        <Entry
          isAtEnd
          color={text}
          label={tx('rewardsandbenefits_loyalty_member_number')}
          value={loyaltyNumber}
        />
      </View>
    </View>
  );
}

interface EntryProps {
  label: string;
  value: string;
  /**
   * Comes from the card's colours, so that the text stands out against the tier's background.
   */
  color: string;
  /**
   * Aligns the text to the right and also pushes the whole entry to the right edge.
   */
  isAtEnd?: boolean;
}

/** One element, so that screen readers say both texts together. */
const Entry = ({ label, value, color, isAtEnd = false }: EntryProps) => {
  // Shared by both texts. A Text is accessible by default, so it is turned off here to leave the
  // focus to the View around them.
  const text = { accessible: false, color, textAlign: isAtEnd ? 'right' : 'left' } as const;
  return (
    <View accessible style={[styles.label, isAtEnd && styles.atEnd]}>
      <Text {...text} variant="bodyDisclaimer">
        {label}
      </Text>
      <Text {...text} variant="bodyBold">
        {value}
      </Text>
    </View>
  );
};

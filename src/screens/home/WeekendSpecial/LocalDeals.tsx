import { ImageBackground } from 'react-native';

import { Button, Text } from '@/design-system';
import { Colors, images } from '@/design-system/theme';
import { tx } from '@/localization';
import { ContractSubTypeName } from '@/state/constants/booking';
import { usePictureHeight } from '../deals/usePictureHeight';
import { LocalDealsTestIDs, styles } from './styles';
import { useLocalDeals } from './useLocalDeals';

interface LocalDealsProps {
  /** Nothing more important is to be shown, so the modal of the offer may open by itself. */
  showDealsModal?: boolean;
}

/** The country's offer for weekends, as long as there is one. */
export function LocalDeals({ showDealsModal }: LocalDealsProps) {
  const { dealsVisible, onPressViewDetails } = useLocalDeals(showDealsModal);
  const minHeight = usePictureHeight(247);
  if (!dealsVisible) return null;

  return (
    <ImageBackground
      source={images.weekendSpecial}
      resizeMode="cover"
      style={[styles.card, { minHeight }]}
      imageStyle={styles.picture}
      testID={LocalDealsTestIDs.image}
    >
      <Text variant="headingLgBold" color={Colors.primaryWhite} textAlign="center" accessibilityRole="header">
        {ContractSubTypeName.WEEKEND_SPECIAL}
      </Text>
      <Button label={tx('menu_weekend_special_get_started', '{VIEW DETAILS}')} onPress={onPressViewDetails} />
    </ImageBackground>
  );
}

/*
 * Draws a country's flag from a PNG whose address ends in the country code, exactly as given.
 */
import { Image } from 'react-native';

import { AppConstants } from '@/foundation/constants';
import { phoneInputStyles as styles } from './styles';

export function Flag({ countryCode }: { countryCode: string }) {
  return (
    <Image source={{ uri: `${AppConstants.countriesFlagsUrl}/png/${countryCode}.png` }} style={styles.flag} />
  );
}

import { StyleSheet, TouchableOpacity, type GestureResponderEvent } from 'react-native';

import { Icon, type IconName } from '@/design-system/icons';
import { getLocaleTag, type LocaleTag } from '@/foundation/locale';

interface AddToWalletProps {
  onPress: (event: GestureResponderEvent) => void;
}

/** The badge that adds the loyalty card to the phone's wallet, in the user's language. */
export function AddToWallet({ onPress }: AddToWalletProps) {
  const { icon, label } = badges[getLocaleTag()] ?? englishBadge;
  return (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel={label}
      hitSlop={hitSlop}
      onPress={onPress}
      style={styles.button}
    >
      <Icon name={icon} width={160} height={40} />
    </TouchableOpacity>
  );
}

interface Badge {
  icon: IconName;
  /** The words in the picture. */
  label: string;
}

const englishBadge: Badge = { icon: 'androidWalletEn', label: 'Add to Google Wallet' };

/** All other locales have the English one. */
const badges: Partial<Record<LocaleTag, Badge>> = {
  es: { icon: 'androidWalletEsEs', label: 'Añadir a Google Wallet' },
  fr: { icon: 'androidWalletFr', label: 'Ajouter à Google Wallet' },
  'es-us': { icon: 'androidWalletEsUs', label: 'Agregar a Google Wallet' },
};

/** What the badge lacks to a target of 48. */
const hitSlop = { top: 4, bottom: 4 };

const styles = StyleSheet.create({
  button: { alignSelf: 'center' },
});

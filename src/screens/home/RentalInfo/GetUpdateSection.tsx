import { View } from 'react-native';

import { Button, Text } from '@/design-system';
import { ArrowView } from '@/design-system/components/arrow-view';
import { Colors } from '@/design-system/theme';
import { tx } from '@/localization';
import { GetUpdateSectionStyles as styles } from './styles';

interface GetUpdateSectionProps {
  /** Of the button that lets the phone ask for its permissions. */
  onPress: () => void;
}

/** Says what the position is good for, below the trip that it is about. */
export function GetUpdateSection({ onPress }: GetUpdateSectionProps) {
  return (
    <View>
      <ArrowView arrowUp borderColor={Colors.secondary5} backgroundColor={Colors.primaryWhite}>
        <View style={styles.topRule} />
      </ArrowView>
      <View style={styles.content}>
        <Text variant="headingLgBold">{tx('location_prompt_title')}</Text>
        <Text variant="bodyDisclaimer">{tx('location_prompt_description')}</Text>
        <Button label={tx('info_modal_continue_button')} width="100%" onPress={onPress} />
      </View>
      <View style={styles.bottomRule} />
    </View>
  );
}

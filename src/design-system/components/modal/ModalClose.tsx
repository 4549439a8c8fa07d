import { View, type GestureResponderEvent } from 'react-native';

import { Colors, IconSize } from '../../theme';
import { IconButton } from '../icon-button';
import { styles } from './styles';

interface ModalCloseProps {
  onPress?: (event: GestureResponderEvent) => void;
  /** Keeps room below the icon when no title follows. */
  noTitle?: boolean;
  testID?: string;
}

/** Floats at the top right of the card. It closes nothing by itself: give it `onPress` or a `ModalControl`. */
export function ModalClose({ onPress, noTitle = false, testID }: ModalCloseProps) {
  return (
    <View style={[styles.closeContainer, noTitle && styles.icon]}>
      <IconButton
        name="x2"
        size={IconSize.large}
        color={Colors.primary1}
        viewStyle={styles.closeIcon}
        buttonAccessibilityLabel="{close icon}"
        buttonAccessibilityHint="{press to close the modal}"
        testID={testID}
        onPress={onPress}
      />
    </View>
  );
}

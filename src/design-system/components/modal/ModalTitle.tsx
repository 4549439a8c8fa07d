import { View, type StyleProp, type TextStyle } from 'react-native';

import { Text } from '../text';
import { styles } from './styles';
import { useReaderFocus } from './useReaderFocus';

interface ModalTitleProps {
  title?: string;
  flexStyle?: StyleProp<TextStyle>;
  /** Leaves room for the close button. */
  closeIcon?: boolean;
  testId?: string;
}

/** Takes the screen reader's focus each time the modal shows. */
export function ModalTitle({ title, flexStyle, closeIcon = false, testId }: ModalTitleProps) {
  const view = useReaderFocus();
  return (
    <View ref={view} accessible>
      {/* As an element of its own the text would leave the view around it without words. */}
      <Text
        variant="headingMdBold"
        accessibilityRole="header"
        flexStyle={[closeIcon ? styles.titleWithIcon : styles.titleWithoutIcon, flexStyle]}
        testID={testId}
      >
        {title}
      </Text>
    </View>
  );
}

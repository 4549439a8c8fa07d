/*
 * Draws a row with a text at each end, and adapts it to large text. There the row may wrap, and
 * the right text moves below the left one, still at the right edge.
 */
import { View } from 'react-native';

import { useTextSize, type TextVariant } from '../../theme';
import { Text } from '../text';
import { InfoLeftRowTestID, InfoRightRowTestID, infoRowStyles, InfoRowTestID } from './styles';

export interface InfoRowProps {
  leftText: string;
  rightText: string;
  /** "bodySm" when absent. */
  leftTextVariant?: TextVariant;
  /** "bodySm" when absent. */
  rightTextVariant?: TextVariant;
  /** "InfoRow" when absent. */
  testID?: string;
}

export function InfoRow({
  leftText,
  rightText,
  leftTextVariant = 'bodySm',
  rightTextVariant = 'bodySm',
  testID = InfoRowTestID,
}: InfoRowProps) {
  const { isTextLarge } = useTextSize();
  // A text with a space, like "2 days", may shrink and wrap between its words. One without, like
  // "-12.00", keeps its width up to 75% of the row, and the left text gives way.
  const besideLabel = rightText.includes(' ') ? infoRowStyles.text : infoRowStyles.price;
  return (
    // One element, so that screen readers say both texts together.
    <View accessible testID={testID} style={[infoRowStyles.container, isTextLarge && infoRowStyles.wrapping]}>
      <Text variant={leftTextVariant} flexStyle={infoRowStyles.text} testID={InfoLeftRowTestID}>
        {leftText}
      </Text>
      <Text
        variant={rightTextVariant}
        textAlign="right"
        flexStyle={isTextLarge ? infoRowStyles.atEnd : besideLabel}
        testID={InfoRightRowTestID}
      >
        {rightText}
      </Text>
    </View>
  );
}

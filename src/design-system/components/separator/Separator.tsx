import { View, type StyleProp, type ViewStyle } from 'react-native';

interface SeparatorProps {
  /** The line or the gap. Without a style there is nothing to see. */
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

export function Separator({ style, testID }: SeparatorProps) {
  return <View style={style} testID={testID} />;
}

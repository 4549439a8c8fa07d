// Filled next.
import type { ReactNode } from 'react';
import type { ColorValue, GestureResponderEvent, StyleProp, TextStyle, ViewStyle } from 'react-native';

export const AccordionVariants = { base: 'base', price: 'price' } as const;

export interface AccordionProps {
  title: string;
  /** "price" when absent. */
  variant?: keyof typeof AccordionVariants;
  children?: ReactNode;
  /** Opens or closes the section whenever it changes. */
  expanded?: boolean;
  /** Runs before the section opens or closes. */
  onPress?: (event: GestureResponderEvent) => void;
  useLayoutAnimation?: boolean;
  /** At the end of the row, for "price". */
  price?: string;
  /** A check mark at the start of the row, for "base". */
  isChecked?: boolean;
  checkColor?: ColorValue;
  chevronColor?: ColorValue;
  titleStyle?: StyleProp<TextStyle>;
  /** 3 when absent. */
  titleNumberOfLines?: number;
  descriptionStyle?: StyleProp<TextStyle>;
  descriptionNumberOfLines?: number;
  style?: StyleProp<ViewStyle>;
  id?: string;
  testID?: string;
}

/** A section that opens and closes. */
export function Accordion(_props: AccordionProps) {
  return null;
}

import type { ReactNode } from 'react';
import {
  StyleSheet,
  View,
  type ColorValue,
  type GestureResponderEvent,
  type StyleProp,
  type TextStyle,
  type ViewStyle,
} from 'react-native';
import { List } from 'react-native-paper';

import { Icon } from '../../icons';
import { Colors, IconSize, KitTheme, Padding, textStyles } from '../../theme';
import { Text } from '../text';
import { ChevronIcon } from './ChevronIcon';
import { useAccordion } from './useAccordion';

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
export function Accordion({
  title,
  variant = AccordionVariants.price,
  children,
  expanded = false,
  onPress,
  useLayoutAnimation: isAnimated = false,
  price = '',
  isChecked = false,
  checkColor,
  chevronColor,
  titleStyle,
  titleNumberOfLines = 3,
  ...item
}: AccordionProps) {
  const { isAccordionExpanded, handlePress } = useAccordion(expanded, isAnimated);
  const isBase = variant === AccordionVariants.base;
  const chevron = <ChevronIcon isExpanded={isAccordionExpanded} color={chevronColor} />;
  const check = isChecked && <Icon name="check2" size={IconSize.xMedium} color={checkColor} />;
  const start = isBase ? check : chevron;

  return (
    <KitTheme>
      <List.Accordion
        {...item}
        title={title}
        // The label takes the place of all texts in the row.
        accessibilityLabel={!isBase && price ? `${title}, ${price}` : title}
        titleNumberOfLines={titleNumberOfLines}
        titleStyle={[isBase ? styles.baseTitle : styles.priceTitle, titleStyle]}
        expanded={isAccordionExpanded}
        onPress={event => {
          onPress?.(event);
          handlePress();
        }}
        rippleColor={Colors.transparent}
        theme={kitTheme}
        left={slot(start && <View style={styles.start}>{start}</View>)}
        right={slot(<View style={styles.end}>{isBase ? chevron : <Text>{price}</Text>}</View>)}
      >
        <Body>{children}</Body>
      </List.Accordion>
    </KitTheme>
  );
}

/** The kit asks for its slots by a call. */
const slot = (content: ReactNode) => () => content;

/** The kit would indent the content by the width of an icon. This takes no style from it. */
const Body = ({ children }: { children?: ReactNode }) => children;

/** The kit's own background is dark in dark mode, where our texts stay black. */
const kitTheme = { colors: { background: Colors.transparent } };

const styles = StyleSheet.create({
  start: { alignSelf: 'center', paddingLeft: Padding.xxSmall },
  end: { flex: 1, justifyContent: 'center' },
  baseTitle: { ...textStyles.bodyLgBold, color: Colors.primaryBlack },
  priceTitle: { ...textStyles.bodyLg, color: Colors.primaryBlack },
});

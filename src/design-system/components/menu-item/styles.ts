/*
 * Test ids, text styles and layout of the menu row.
 */
import { StyleSheet } from 'react-native';

export const MenuItemTestID = 'MenuItem';
export const MenuItemInnerTextTestID = 'MenuItemInnerTextTestID';
export const DescriptionTestID = 'Description';

/** The text style by size and emphasis. */
export const textVariants = {
  small: 'bodySm',
  large: 'bodyLg',
  smallBold: 'bodySmBold',
  largeBold: 'bodyLgBold',
} as const;

/**
 * The texts take the room that the icons leave.
 */
export const menuItemStyles = StyleSheet.create({
  titleContainer: { flex: 1 },
});

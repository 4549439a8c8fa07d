import { StyleSheet, type ViewProps } from 'react-native';

export const LDTAgeDropdownTestId = {
  ageDropdownTestId: 'ageDropdownTestId',
} as const;

const styles = StyleSheet.create({ hidden: { opacity: 0 } });

/** Takes its place, and is there for nobody. */
export const hidden: ViewProps = {
  style: styles.hidden,
  pointerEvents: 'none',
  'aria-hidden': true,
  importantForAccessibility: 'no-hide-descendants',
};

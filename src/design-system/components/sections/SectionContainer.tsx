// Filled next.
import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

import type { TextProps } from '../text';

export const sectionContainerTestIds = {
  sectionContainer: 'sectionContainer',
  sectionContainerTitle: 'sectionContainerTitle',
} as const;

export interface SectionContainerProps {
  title: string;
  children?: ReactNode;
  titleTextProps?: Omit<TextProps, 'children'>;
  /** Of the title's band. */
  customContainerStyle?: StyleProp<ViewStyle>;
  /** "sectionContainer" when absent. */
  testId?: string;
}

export function SectionContainer(_props: SectionContainerProps) {
  return null;
}

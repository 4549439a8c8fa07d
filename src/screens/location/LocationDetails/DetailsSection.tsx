import { StyleSheet } from 'react-native';

import { SectionContainer, type SectionContainerProps } from '@/design-system/components/sections';
import { Padding } from '@/design-system/theme';

/** A section below that of the branch itself, with the same band above it. */
export const DetailsSection = (props: Pick<SectionContainerProps, 'title' | 'children' | 'testId'>) => (
  <SectionContainer {...props} titleTextProps={{ variant: 'allCaps' }} customContainerStyle={styles.band} />
);

const styles = StyleSheet.create({ band: { paddingVertical: Padding.nano } });

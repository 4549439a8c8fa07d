/*
 * Holds the test ids and styles for the deal's details page and its picture.
 */
import { StyleSheet } from 'react-native';

import { BorderRadiuses, Colors, Padding, Sizes, Strokes } from '@/design-system/theme';

export const TestId = {
  screen: 'LocalDealsDetailsScreen',
  header: 'LocalDealsDetailsHeader',
  weekendPicture: 'WeekendPicture',
  title: 'DealTitle',
  weekendDescription: 'WeekendDescription',
  description: 'DealDescription',
  terms: 'DealTerms',
  missing: 'MissingDeal',
} as const;

/**
 * The title is positioned absolutely, so it lies over the picture and leaves the spinner centred.
 * The pictures fill their box the same way and add no height, which is why DealPicture sets a
 * minHeight.
 */
export const styles = StyleSheet.create({
  picture: { justifyContent: 'center', backgroundColor: Colors.secondary3 },
  title: {
    position: 'absolute',
    left: Sizes.large,
    bottom: Sizes.large,
    maxWidth: '80%',
    paddingHorizontal: Padding.nano,
    paddingVertical: Padding.quark,
    borderRadius: BorderRadiuses.small,
    // It can be read on any picture.
    backgroundColor: Colors.primaryBlackTransparent4,
  },
  text: { padding: Padding.xxSmall },
  terms: { borderTopWidth: Strokes.heavy, borderTopColor: Colors.secondary4 },
  termsHeading: { padding: Padding.xxSmall, backgroundColor: Colors.secondary3 },
});

/*
 * Holds the styles of the country list and its letter index, with the test ID of the screen. The
 * drawn letter height is `INDEX_HEIGHT`, by which the drag handler also divides, so a finger and
 * the letter under it agree.
 */
import { StyleSheet } from 'react-native';

import { BorderRadiuses, Colors, Padding, Spacing, Strokes } from '@/design-system/theme';
import { INDEX_HEIGHT } from './country-sections';

export const CountrySelectorTestID = 'CountrySelector';

const INDEX_EDGE = 3;
/** A finger is wider than a letter. */
const INDEX_MARGIN = 15;

/**
 * `letters` needs to stay without vertical padding, as a drag is measured from its top edge: a
 * padding of 9 would shift the result by half a letter.
 */
export const styles = StyleSheet.create({
  sectionHeader: {
    justifyContent: 'center',
    paddingHorizontal: Padding.xxSmall,
    backgroundColor: Colors.secondary4,
  },
  item: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingLeft: Padding.xxSmall,
    // Clear of the letters.
    paddingRight: Padding.large,
  },
  separated: { borderBottomWidth: Strokes.hairline, borderBottomColor: Colors.secondary4 },
  selected: { backgroundColor: Colors.primary1 },
  dialingCode: { minWidth: 50, marginLeft: Spacing.xxxSmall, marginRight: Spacing.nano },
  spacer: { width: Spacing.xxSmall },
  countryName: { flex: 1 },
  index: { position: 'absolute', top: 0, bottom: 0, right: 0, justifyContent: 'center' },
  // They stay readable on the chosen row.
  letters: { backgroundColor: Colors.primaryWhite, borderRadius: BorderRadiuses.small },
  letter: {
    height: INDEX_HEIGHT,
    alignItems: 'center',
    justifyContent: 'center',
    paddingLeft: INDEX_MARGIN,
    paddingRight: INDEX_EDGE,
  },
});

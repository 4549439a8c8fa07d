/*
 * Holds the styles for the blocks, the car and the upgrade box of the rental details.
 */
import { StyleSheet } from 'react-native';

import { Colors, Padding, Spacing, Strokes } from '@/design-system/theme';

/**
 * The picture has a fixed width, and vehicleTexts takes the rest of the row through flex. The
 * style taken is applied after offer in an array, so it keeps the frame and padding of offer and
 * changes just the layout inside, from a column to a row that can wrap.
 */
export const styles = StyleSheet.create({
  block: { gap: Spacing.quark },
  phone: { alignSelf: 'flex-start' },
  vehicle: { flexDirection: 'row' },
  vehicleTexts: { flex: 1 },
  transmission: { flexDirection: 'row', alignItems: 'center', gap: Spacing.quark },
  // Reaches into the room beside the texts above it.
  picture: { width: 192, height: 120, marginLeft: 0, marginTop: -Spacing.small },
  upgrade: { paddingHorizontal: Padding.xxSmall, paddingBottom: Padding.xxSmall },
  offer: {
    // The arrow lies over its edge.
    zIndex: -1,
    width: '100%',
    gap: Spacing.nano,
    padding: Padding.xxSmall,
    borderWidth: Strokes.hairline,
    borderColor: Colors.secondary5,
    borderBottomWidth: Strokes.thick,
    borderBottomColor: Colors.primary1,
    backgroundColor: Colors.primaryWhite,
  },
  offerTitle: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: Spacing.nano },
  offerName: { flexShrink: 1 },
  taken: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    columnGap: Spacing.xxxxSmall,
  },
});

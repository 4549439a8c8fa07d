/*
 * Turns what is known of a day into the styles of its cell, box and strike and the colour of its
 * number. Several looks can hold at once, such as today and first day; false entries in a style
 * list count for nothing, and the order of the rest settles which colour wins. The number's colour
 * is chosen apart from that list, by rules of its own.
 */
import { Dimensions, StyleSheet } from 'react-native';

import { Colors, Strokes } from '@/design-system/theme';

interface DayLook {
  /** In the chosen period. */
  marked: boolean;
  /** Its first or its last day. */
  isSelected: boolean;
  /** Both at once. */
  isSameDayReturn: boolean;
  isClosed: boolean;
  isToday: boolean;
  hasExceededMaxDuration: boolean;
}

/** A week fills a row of squares. */
const DAY_HEIGHT = Dimensions.get('window').width / 7;

/**
 * The width is a share of the row, the height a number: in a window 350 wide a cell is 50 high and
 * its strike 30 long.
 */
const styles = StyleSheet.create({
  cell: { width: `${100 / 7}%`, height: DAY_HEIGHT },
  today: { borderWidth: Strokes.thin, borderColor: Colors.primaryBlack },
  closed: { backgroundColor: Colors.secondary3 },
  marked: { backgroundColor: Colors.primary2 },
  selected: { backgroundColor: Colors.primary1 },
  /** A ring around the filled box. */
  sameDayReturn: {
    padding: 2,
    borderWidth: Strokes.thin,
    borderColor: Colors.primary1,
    backgroundColor: Colors.primaryWhite,
  },
  box: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  strike: {
    position: 'absolute',
    width: 2,
    height: 0.6 * DAY_HEIGHT,
    transform: [{ rotate: '45deg' }],
    backgroundColor: Colors.secondary6,
  },
});

export function createDayStyles(look: DayLook) {
  return {
    // The later ones lie on top.
    cell: [
      styles.cell,
      look.isToday && styles.today,
      look.isClosed && styles.closed,
      look.marked && styles.marked,
      look.isSelected && styles.selected,
      look.isSameDayReturn && styles.sameDayReturn,
    ],
    box: [styles.box, look.isSameDayReturn && styles.selected],
    strike: styles.strike,
    numberColor: getNumberColor(look),
  };
}

function getNumberColor({ isSelected, marked, isClosed, hasExceededMaxDuration }: DayLook) {
  // A day after the latest return takes this colour even inside the period, because it is asked
  // first. A closed day takes it only outside: in the period it lies on a filled cell, where the
  // number is white.
  if (hasExceededMaxDuration || (isClosed && !marked && !isSelected)) return Colors.secondary6;
  return isSelected || marked ? Colors.primaryWhite : Colors.primaryBlack;
}

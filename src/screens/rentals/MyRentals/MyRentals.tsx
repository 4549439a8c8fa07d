import { useIsFocused } from 'expo-router';
import { useState } from 'react';

import { RentalLists } from './RentalLists';
import { useMyRentalsRefresh } from './useMyRentalsRefresh';

/**
 * All rentals of the user. The menu builds this page together with the dashboard: it draws itself when somebody looks. Its
 * calls start from here, because the dashboard cancels its own of the same names when it is left, and that comes later than
 * the first drawing.
 */
export function MyRentals() {
  const refresh = useMyRentalsRefresh();
  const isFocused = useIsFocused();
  const [isDrawn, setIsDrawn] = useState(false);
  if (isFocused && !isDrawn) setIsDrawn(true);
  return isDrawn && <RentalLists {...refresh} />;
}

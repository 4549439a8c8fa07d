/*
 * Sends press events with different native actions to the rendered map and checks that only the
 * one not from a marker reaches `onPress`.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';

import { MapView } from '.';

test('a press on a marker is none on the map', () => {
  const onPress = jest.fn();
  render(<MapView testID="map" onPress={onPress} />);
  const press = (action?: string) =>
    fireEvent(screen.getByTestId('map'), 'press', { nativeEvent: { action } });
  press('marker-press');
  expect(onPress).not.toHaveBeenCalled();
  press('press');
  expect(onPress).toHaveBeenCalledTimes(1);
});

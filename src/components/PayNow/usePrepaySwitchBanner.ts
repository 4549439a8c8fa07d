import type { VehicleClass } from '@/client-library/records';

export interface PrepaySwitch {
  differenceAmount: string;
  paylaterTotalAmount: string;
  onPressSwitchBanner: () => Promise<void>;
  onPressHelp: () => void;
}

/** Moves a booking between paying now and paying later. */
export function usePrepaySwitchBanner(
  _carClass: VehicleClass | undefined,
  _onSetError?: (message: string) => void,
): PrepaySwitch {
  return {
    differenceAmount: '',
    paylaterTotalAmount: '',
    onPressSwitchBanner: async () => {},
    onPressHelp: () => {},
  };
}

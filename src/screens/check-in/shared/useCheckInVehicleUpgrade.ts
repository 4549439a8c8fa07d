import type { upgradeSourcePage } from '@/foundation/constants/app';

export interface CheckInVehicleUpgradeSettings {
  /** The step that offers the upgrade. */
  page: (typeof upgradeSourcePage)[keyof typeof upgradeSourcePage];
  /** Gets what the server says when it refuses, for the "defaultError" modal of the screen. */
  setErrorMessage?: (message: string) => void;
}

export interface CheckInVehicleUpgrade {
  /** The address of its picture; empty without one. */
  upgradeImage: string;
  upgradedCarName: string;
  /** "(Ford Focus or similar)" */
  orSimilarText: string;
  /** What it costs more each day: "£5.00". */
  priceDifference: string;
  /** What the rental costs with it. */
  priceTotal: string;
  isUpgraded: boolean;
  /** Both run under the `LoadingModal` "checkInConfirmResDetailsLoadingModal" of the screen. */
  handleUpgradePress: () => Promise<void>;
  handleUndoPress: () => Promise<void>;
  /** What the server said last, for screens that give no setter. */
  errorMessage: string;
}

/** The next class of car that the ticket offers: taking it, and giving it back. */
export function useCheckInVehicleUpgrade(_settings: CheckInVehicleUpgradeSettings): CheckInVehicleUpgrade {
  return {
    upgradeImage: '',
    upgradedCarName: '',
    orSimilarText: '',
    priceDifference: '',
    priceTotal: '',
    isUpgraded: false,
    handleUpgradePress: async () => {},
    handleUndoPress: async () => {},
    errorMessage: '',
  };
}

export interface PrepaySwitchBannerProps {
  chargeType: string;
  differenceAmount: string;
  onPress: () => void;
  onPressHelp: () => void;
}

/** Offers the other way to pay. */
export function PrepaySwitchBanner(_props: PrepaySwitchBannerProps) {
  return null;
}

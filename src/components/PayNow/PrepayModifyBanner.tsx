export interface PrepayModifyBannerProps {
  showRefundText: boolean;
  refundableAmount: string;
}

/** What a change does to the money that is already paid. */
export function PrepayModifyBanner(_props: PrepayModifyBannerProps) {
  return null;
}

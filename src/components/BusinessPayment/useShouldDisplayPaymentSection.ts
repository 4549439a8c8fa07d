/** Whether the account of this booking may be billed. */
export function useShouldDisplayPaymentSection(): boolean {
  return false;
}

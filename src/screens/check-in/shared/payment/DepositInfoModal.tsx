/** Explains the deposit: `showModal(ModalIds.depositInfo)`. */
export function DepositInfoModal() {
  return null;
}

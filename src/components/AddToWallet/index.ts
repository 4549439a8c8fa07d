export { AddToWallet } from './AddToWallet';
export type { AddToWalletProps } from './AddToWallet';

export { DriversLicenseScannerModal } from './DriversLicenseScannerModal';
export type { DriversLicenseScannerModalProps } from './DriversLicenseScannerModal';
export { ScanDLButton } from './ScanDLButton';
export type { ScanDLButtonProps } from './ScanDLButton';
export { useLicenceScanner } from './useLicenceScanner';

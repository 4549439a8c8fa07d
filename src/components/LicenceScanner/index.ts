export { DriversLicenseScannerModal } from './DriversLicenseScannerModal';
export { ScanDLButton } from './ScanDLButton';
export { useLicenceScanner } from './useLicenceScanner';

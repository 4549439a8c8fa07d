export { EditDriversLicenseScreen as default } from '@/screens/account/EditDriversLicense/EditDriversLicenseScreen';

export { ThirdPartyLicenses as default } from '@/screens/settings/ThirdPartyLicenses/ThirdPartyLicenses';

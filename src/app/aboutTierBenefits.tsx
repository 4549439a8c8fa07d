export { AboutTierBenefits as default } from '@/screens/loyalty/AboutTierBenefits/AboutTierBenefits';

export { RewardsAndBenefits as default } from '@/screens/loyalty/RewardsAndBenefits/RewardsAndBenefits';

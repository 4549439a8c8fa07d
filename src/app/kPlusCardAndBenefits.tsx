export { default } from '@/app/(drawer)/myRewardsAndBenefits';

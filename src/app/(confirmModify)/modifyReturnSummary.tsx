export { ModifyReturnSummary as default } from '@/screens/rentals/ModifyReturnSummary/ModifyReturnSummary';

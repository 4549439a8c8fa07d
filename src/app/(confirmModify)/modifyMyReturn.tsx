export { ModifyMyReturn as default } from '@/screens/rentals/ModifyMyReturn/ModifyMyReturn';

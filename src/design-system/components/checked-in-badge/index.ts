export { CheckedInBadge } from './CheckedInBadge';

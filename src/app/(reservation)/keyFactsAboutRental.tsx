export { KeyFactsAboutRental as default } from '@/screens/review/KeyFacts/KeyFactsAboutRental';

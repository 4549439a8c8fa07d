// Filled next.
export { StubScreen as LocalDealsDetailsScreen } from '@/screens/shell/StubScreen/StubScreen';

// Filled next.
export { StubScreen as LocalDealsScreen } from '@/screens/shell/StubScreen/StubScreen';

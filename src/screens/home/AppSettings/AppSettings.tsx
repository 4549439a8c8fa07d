// Filled next.
export { StubScreen as AppSettings } from '@/screens/shell/StubScreen/StubScreen';

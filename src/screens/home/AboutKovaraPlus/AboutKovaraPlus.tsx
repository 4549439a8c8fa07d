// Filled next.
export { StubScreen as AboutKovaraPlus } from '@/screens/shell/StubScreen/StubScreen';

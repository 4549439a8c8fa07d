export { StubScreen as default } from '@/screens/shell/StubScreen/StubScreen';

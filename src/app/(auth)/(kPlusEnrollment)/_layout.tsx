export { StubStack as default } from '@/screens/shell/StubScreen/StubStack';

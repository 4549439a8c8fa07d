export { StubStep as default } from '@/screens/check-in/StubStep/StubStep';

// Filled next.
export { StubScreen as Onboarding } from '../StubScreen/StubScreen';

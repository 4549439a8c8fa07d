// Filled next.
export { StubScreen as UniversalHandler } from '../StubScreen/StubScreen';

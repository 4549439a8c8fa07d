// Filled next.
export { StubScreen as DeeplinkHandler } from '../StubScreen/StubScreen';

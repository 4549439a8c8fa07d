// Filled next.
export { StubScreen as ReserveDeeplinkHandler } from '../StubScreen/StubScreen';

// Filled next.
export { StubScreen as DealsDeepLinkHandler } from '../StubScreen/StubScreen';

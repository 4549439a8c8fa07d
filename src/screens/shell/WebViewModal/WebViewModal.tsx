// Filled next.
export { StubScreen as WebViewModal } from '../StubScreen/StubScreen';

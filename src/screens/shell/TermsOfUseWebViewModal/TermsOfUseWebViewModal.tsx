// Filled next.
export { StubScreen as TermsOfUseWebViewModal } from '../StubScreen/StubScreen';

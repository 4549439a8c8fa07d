// Filled next.
export { StubScreen as NotFoundScreen } from '../StubScreen/StubScreen';

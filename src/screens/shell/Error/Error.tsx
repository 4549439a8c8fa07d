// Filled next.
export { StubScreen as Error } from '../StubScreen/StubScreen';

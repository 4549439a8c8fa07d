export { DummyScreen } from './DummyScreen';
export type { DummyScreenProps } from './DummyScreen';

export { DummyScreen } from './DummyScreen';

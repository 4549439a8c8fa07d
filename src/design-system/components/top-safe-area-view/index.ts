export { TopSafeAreaView } from './TopSafeAreaView';

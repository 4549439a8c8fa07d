export { Header } from './Header';
export type { HeaderProps } from './Header';
export {
  headerStyles,
  HeaderTestID,
  iconColor,
  LeftIconTestID,
  RightIconTestID,
  TitleTestID,
} from './styles';

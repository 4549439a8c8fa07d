export { Header } from './Header';
export { PageTitle } from './PageTitle';
export {
  headerStyles,
  HeaderTestID,
  iconColor,
  LARGEST_IN_ROW,
  LeftIconTestID,
  RightIconTestID,
  TitleTestID,
} from './styles';

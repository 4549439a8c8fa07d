export {
  CarClassTestID,
  RentalInfoWithImage,
  RentalInfoWithImageTestID,
  TitleTestID,
} from './RentalInfoWithImage';

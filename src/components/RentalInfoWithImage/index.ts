export {
  CarClassTestID,
  RentalInfoWithImage,
  RentalInfoWithImageTestID,
  TitleTestID,
} from './RentalInfoWithImage';
export type { RentalInfoWithImageProps } from './RentalInfoWithImage';

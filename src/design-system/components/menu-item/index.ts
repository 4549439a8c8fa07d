export { MenuItem } from './MenuItem';
export {
  DescriptionTestID,
  MenuItemInnerTextTestID,
  menuItemStyles,
  MenuItemTestID,
  textVariants,
} from './styles';

export { MenuItem } from './MenuItem';
export type { MenuItemProps } from './MenuItem';
export {
  DescriptionTestID,
  MenuItemInnerTextTestID,
  menuItemStyles,
  MenuItemTestID,
  textVariants,
} from './styles';

export { PressableCardWithRightIcon } from './PressableCardWithRightIcon';
export type { PressableCardWithRightIconProps } from './PressableCardWithRightIcon';
export {
  pressableCardStyles,
  PressableCardWithRightIconTestID,
  PressableCardWithRightIconTitleID,
} from './styles';

import { StyleSheet } from 'react-native';

import { icons, type IconName } from './icons';
import type { IconDrawingProps } from './types';

export interface IconProps extends IconDrawingProps {
  name: IconName;
  /** Width and height. Artwork that isn't square takes `width` and `height` instead. */
  size?: number;
  /** `ModalControl` tells what it wraps its id. A drawing has no use for it. */
  modalId?: string;
}

/** An icon of the set, as screens use it. */
export function Icon({ name, size, style, modalId: _modalId, ...drawing }: IconProps) {
  const Drawing = icons[name];
  return (
    <Drawing
      width={size}
      height={size}
      style={[styles.icon, style]}
      // Without this the general icons hide from screen readers, also those that bring a label.
      aria-hidden={undefined}
      {...drawing}
    />
  );
}

const styles = StyleSheet.create({
  // In the browser a long text beside it would press it flat.
  icon: { flexShrink: 0 },
});

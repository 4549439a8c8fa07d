import { Header } from '@/design-system';
import { tx } from '@/localization';

interface CloseHeaderProps {
  title: string;
  onClose: () => void;
}

/** Of a page that came up from below: an X at the right takes it away. */
export const CloseHeader = ({ title, onClose }: CloseHeaderProps) => (
  <Header
    title={title}
    rightIconProps={{
      name: 'x2',
      buttonAccessibilityLabel: tx('standard_close_button'),
      onPress: onClose,
    }}
  />
);

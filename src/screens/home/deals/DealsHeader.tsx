/*
 * Gives the deals pages one back header with a fixed, translated title.
 */
import { BackHeader } from '@/components/BackHeader';
import { tx } from '@/localization';

interface DealsHeaderProps {
  onPressBack: () => void;
  testID: string;
}

export const DealsHeader = (props: DealsHeaderProps) => (
  <BackHeader title={tx('deals_page_title')} {...props} />
);

import { tx } from '@/localization';
import { NoDealText } from '../NoDealText';
import { LocalDealsTestIds } from './styles';

/** Stands above the deals of other countries. */
export const NoLocalDeals = () => (
  <NoDealText text={tx('deals_nolocaldeal')} testID={LocalDealsTestIds.noLocalDeals} />
);

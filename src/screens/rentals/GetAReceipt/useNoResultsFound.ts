import { AnalyticsAction, AnalyticsActionValues, trackActionForAdobe } from '@/analytics';
import { dialNumber } from '@/foundation/links';
import { splitContentKey } from '@/foundation/texts';
import { tx } from '@/localization';
import { selectContactUs } from '@/state/selectors/content';
import { useAppSelector } from '@/state/use-app-selector';

/** Where the sentence ends and the number begins, and the other way round. */
const BORDER = '$$$';

/** A sentence with the number to call, which is a link. */
export function useNoResultsFound() {
  const contactUs = useAppSelector(selectContactUs);
  const customerServiceNumber = BORDER + contactUs + BORDER;
  const sentence = tx('get_receipt_error_number', null, { customerServiceNumber }, true);
  const [prefixKey = '', phoneLinkKey = '', suffixKey = ''] = splitContentKey(sentence, BORDER);

  return {
    prefixKey,
    phoneLinkKey,
    suffixKey,
    contactUs,
    handleDialNumber: (phoneNumber: string) => {
      trackActionForAdobe({
        action: AnalyticsAction.getReceiptNRCallUs,
        value: { template: AnalyticsActionValues.getReceiptNRCallUs },
      });
      return dialNumber(phoneNumber)();
    },
  };
}

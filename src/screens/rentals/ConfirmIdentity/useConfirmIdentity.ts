/*
 * Keeps the choice on the identity page and requests the link. The renter is read from the store
 * once, for the ticket number in the route, and names and addresses come from that copy from then
 * on. Continuing sends the request under the loader and then hands back the navigation to the page
 * that says where the link went.
 */
import { useState } from 'react';

import { RouteConstants } from '@/foundation/constants';
import { useCallUnderLoader } from '@/hooks/useCallUnderLoader';
import { withLayoutAnimation } from '@/hooks/withLayoutAnimation';
import { navigateBack, navigateTo, useLocalRouteParams } from '@/navigation';
import { verifyByRentalAgreementNumber } from '@/services/calls/booking';
import { globalState } from '@/state/global-store';
import { selectLookUpRental } from '@/state/selectors/profile-session';
import { CheckMessageVariants } from '../CheckMessage/variants';
import { DeepLinkDeliveryOptions, type DeepLinkDeliveryOption } from '../shared/myRentalDetailsConstants';

export function useConfirmIdentity() {
  const { ticketNumber = '', confirmModifyFlow } = useLocalRouteParams<'confirmIdentity'>();
  // The session can end while people look for the link in another app.
  const [renter] = useState(() => selectLookUpRental(ticketNumber)(globalState())?.renter);
  // Starts undefined even when the renter has just one address on file, so the choice is always
  // made by a press.
  const [option, setOption] = useState<DeepLinkDeliveryOption>();
  const underLoader = useCallUnderLoader();

  const sendLink = (to: DeepLinkDeliveryOption) =>
    underLoader(
      async () => {
        // Awaited before the navigation is returned, so a rejected request doesn't lead on to a
        // page that says a link was sent.
        await verifyByRentalAgreementNumber({
          deeplink_delivery_option: to,
          trip_identifier: ticketNumber,
          first_name: renter?.first_name ?? '',
          last_name: renter?.last_name ?? '',
        });
        const { tripIDPhoneDeepLink, tripIDEmailDeepLink } = CheckMessageVariants;
        // Translates the channel into the variant that the next page reads from its route. Both
        // results are variants by number, which lets that page resend with the ticket number
        // instead of search criteria.
        const inputType = to === DeepLinkDeliveryOptions.phone ? tripIDPhoneDeepLink : tripIDEmailDeepLink;
        return () =>
          navigateTo({
            pathname: RouteConstants.lookUpRentalCheckMessage,
            params: { inputType, tripIdentifier: ticketNumber, confirmModifyFlow },
          });
      },
      { log: 'Unable to request deeplink' },
    );

  // A renter who is missing and one without addresses both give empty texts here. isKnown tells
  // them apart, and the page redirects only for the first.
  return {
    ticketNumber,
    isKnown: renter !== undefined,
    phoneNumber: renter?.phone?.phone_number ?? '',
    emailAddress: renter?.email_address ?? '',
    option,
    updateCommMethod: withLayoutAnimation(setOption),
    onBackPressed: navigateBack,
    onContinuePressed: () => {
      // The button is disabled without an option; the check also narrows the type for sendLink.
      if (option) void sendLink(option);
    },
  };
}

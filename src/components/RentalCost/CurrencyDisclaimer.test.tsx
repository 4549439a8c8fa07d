/*
 * Renders the disclaimer with the app's real store for four mixes of country, payment and
 * reservation, and compares the whole text. Short notes are installed under the translation keys,
 * so the expected strings show which notes were chosen and in what order.
 */
import { render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { setNuviState } from '@/client-library/actions/nuvi-state';
import type { Money } from '@/client-library/records';
import { i18n } from '@/localization/i18n';
import { globalDispatch } from '@/state/global-store';
import { key } from '@/state/selecting';
import { store } from '@/state/store';
import { CurrencyDisclaimer } from './CurrencyDisclaimer';

/**
 * The asterisks belong to these texts. The † that the second case expects before `points` does
 * not, so the component has to add it.
 */
const notes = {
  car_class_details_transparency_total_new: 'paid abroad',
  legal_redemption_disclaimer: 'points',
  rates_taxes_fees_disclaimer_regular: '*taxes',
  rates_taxes_fees_disclaimer_LAC: '*taxes and coverage',
  volatile_currency_message: 'local currency',
  volatile_currency_message_same: 'own currency',
  legal_converted_amounts_disclaimer: '**converted',
  view_currency_conversion_details_link_text: 'details',
};
beforeAll(() => i18n.install('en_GB', notes));

/**
 * The total is in pounds in each case, so a payment in euros is one in another currency.
 */
const pounds: Partial<Money> = { symbol: '£', amount: '9.00', code: 'GBP' };
const euros: Partial<Money> = { symbol: '€', amount: '10.00', code: 'EUR' };

// The last two cases both pay in euros, yet the one with prepay chosen expects only the note on
// taxes. With the volatile flag set, a payment in pounds gives `own currency` and one in euros
// `local currency`.
test.each<
  [country: string, paid: Partial<Money> | undefined, reservation: object, points: boolean, string[]]
>([
  ['US', pounds, {}, false, ['*taxes ']],
  [
    'MX',
    pounds,
    { volatile_currency_indicator: true },
    true,
    ['†points', '*taxes and coverage own currency'],
  ],
  [
    'DE',
    euros,
    { volatile_currency_indicator: true },
    false,
    ['paid abroad', '€10.00', '*taxes local currency', '**converted details'],
  ],
  ['DE', euros, { prepay_selected: true }, false, ['*taxes ']],
])(
  'In %s it explains a price paid as %j with %j',
  (country_code, paid, reservation, isRedeemingPoints, seen) => {
    // The country reaches the component through the pickup branch in the store, not through a
    // prop.
    const booked = { ...reservation, pickup_location: { address: { country_code } } };
    globalDispatch(setNuviState(key('nuvi.session.prax.reservation'), booked as never));
    const { toJSON } = render(
      <Provider store={store}>
        <CurrencyDisclaimer
          isRedeemingPoints={isRedeemingPoints}
          payLaterTotalView={pounds as Money}
          payLaterTotalPayment={paid as Money | undefined}
        />
      </Provider>,
    );
    // The pieces are joined without a separator, so their order counts. `trim` drops the blank
    // that ends `*taxes `.
    expect(toJSON()).toHaveTextContent(seen.join('').trim());
    // The conversion details have to be a real link, and the other cases must show none.
    expect(screen.queryAllByRole('link')).toHaveLength(seen.includes('**converted details') ? 1 : 0);
  },
);

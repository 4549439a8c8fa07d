/*
 * Drives the whole screen against the real store: each test ticks, types and saves as a renter
 * would, then reads the stored delivery and collection. The store outlives a test, so it is
 * cleared and given a fresh reservation before each one.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { setNuviState } from '@/client-library/actions/nuvi-state';
import type { Reservation, SiteRule } from '@/client-library/records';
import { i18n } from '@/localization/i18n';
import { texts } from '@/localization/testing';
import { globalDispatch, globalState } from '@/state/global-store';
import { key } from '@/state/selecting';
import { selectDeliveryCollectionInfo } from '@/state/selectors/app-ui';
import { clearDeliveryCollection, setCollection } from '@/state/slices/booking';
import { store } from '@/state/store';
import { DeliveryCollectionDetailsScreen } from './DeliveryCollectionDetailsScreen';
import { blankStop } from './logistics-form';
import { TestIds } from './styles';

// No navigator is mounted here, so going back does nothing.
jest.mock('@/navigation/routes', () => ({ navigateBack: () => {} }));

const anywhere: SiteRule = { type: 'STANDARD', restricted_site_details: [] };

function open() {
  render(
    <Provider store={store}>
      <DeliveryCollectionDetailsScreen />
    </Provider>,
  );
}
/**
 * The async act lets the form's asynchronous checks settle before the next step looks at the
 * screen.
 */
const press = (element: Parameters<typeof fireEvent.press>[0]) =>
  act(async () => void fireEvent.press(element));
const save = () => press(screen.getByRole('button', { name: 'Save' }));
const stored = () => selectDeliveryCollectionInfo(globalState());

/**
 * Both sides use the same labels, so `place` picks among the matches: 0 is the delivery, 1 the
 * collection once its own form shows.
 */
async function fillIn(place: number, street: string) {
  const fields = {
    'Street address*': street,
    'City*': 'Northport',
    'Post code*': 'NP1',
    'Phone number*': '1',
  };
  for (const [label, text] of Object.entries(fields)) {
    const field = screen.getAllByLabelText(label)[place];
    await act(async () => void fireEvent.changeText(field!, text));
  }
}

beforeAll(() => {
  // The tests find elements by their English labels, so the texts have to be installed before
  // anything renders.
  i18n.install('en_GB', texts);
  jest.spyOn(console, 'log').mockImplementation();
});
// Pickup and return lie in different countries, so a stored address shows which side it was
// started for.
beforeEach(() => {
  clearDeliveryCollection();
  globalDispatch(
    setNuviState(key('nuvi.session.prax.reservation'), {
      delivery_allowed: true,
      collection_allowed: true,
      delivery_collection: { delivery: anywhere, collection: anywhere },
      pickup_location: { address: { country_code: 'GB' } },
      return_location: { address: { country_code: 'IE' } },
    } as Reservation),
  );
});

test('The car is fetched where it was brought, until another address is wanted', async () => {
  open();
  await press(screen.getByTestId(TestIds.deliveryCheckbox));
  await press(screen.getByTestId(TestIds.collectionCheckbox));
  await fillIn(0, '7 Hill Street');
  await save();
  expect(stored().delivery?.address).toMatchObject({
    street_addresses: ['7 Hill Street', ''],
    country_code: 'GB',
  });
  expect(stored()).toMatchObject({ collection: stored().delivery, isCollectionSameAsDelivery: true });

  await press(screen.getByRole('checkbox', { name: 'Same as delivery details' }));
  await save();
  // The new collection form is still blank, so this press on Save stores nothing and the earlier
  // value stands.
  expect(stored().isCollectionSameAsDelivery).toBe(true);
  await fillIn(1, '9 Quay');
  await save();
  expect(stored().collection?.address).toMatchObject({
    street_addresses: ['9 Quay', ''],
    country_code: 'IE',
  });
  expect(stored().isCollectionSameAsDelivery).toBe(false);
});

test('What is no longer wanted is forgotten', async () => {
  // A stored entry, even a blank one, makes the side start ticked; the press below therefore
  // unticks it.
  setCollection(blankStop('GB', 'GB'));
  open();
  await press(screen.getByTestId(TestIds.collectionCheckbox));
  await save();
  // toEqual passes over keys that are undefined, so this holds whether the entries are removed or
  // set to undefined.
  expect(stored()).toEqual({});
});

/*
 * Runs the licence form hook and the duplicate e-mail modal against a store from makeStore, with
 * the account service, the region and the router's focus hook replaced. Before each test a new
 * store is built, made global and filled with countries, the states of one country and a profile.
 * The licence tests drive the hook's result directly and read what it shows after a choice of
 * country. The e-mail tests render the modal, type and press in it, then read the store for the
 * modal that is visible.
 */
import { act, fireEvent, render, renderHook, screen } from '@testing-library/react-native';
import { fromJS } from 'immutable';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';

import type { State } from '@/client-library';
import { makeStore } from '@/client-library/store/make-store';
import { modalsReducer, showModal } from '@/foundation/app-slices';
import { setGlobalStore } from '@/foundation/global-store';
import { key } from '@/foundation/selecting';
import { i18n } from '@/localization';
import { selectModalVisible } from '@/state/selectors/app-ui';

import { useDriverDetailsForm } from './driver-licence-form';
import { DuplicateEmailModal, useDuplicateEmailModal } from './duplicate-email-modal';

/**
 * Jest lifts the jest.mock calls above these lines, and lets their factories use outer variables
 * only when the name begins with "mock". The arrow functions in the factory read the variable when
 * called, by which time it is set.
 */
const mockStates = jest.fn();
const mockUpdate = jest.fn();
jest.mock('@/foundation/services/account', () => ({
  getCountryStatesOrProvinces: (code: string) => mockStates(code),
  updateDriverInfo: (driver: object) => mockUpdate(driver),
}));
jest.mock('@/foundation/locale', () => ({
  ...jest.requireActual('@/foundation/locale'),
  // With no driversCountry given, this makes USA the first country of the form.
  getRegionCode: () => 'US',
}));
jest.mock('expo-router', () => ({ useFocusEffect: () => {} }));

const country = (code: string, name: string, content: object) => ({
  country_iso3_code: code,
  country_code: code.slice(0, 2),
  country_name: name,
  country_content: content,
});
/**
 * The three differ in what the form must show: USA has an expiry date and postal codes, FRA an
 * issue date, postal codes and a single authority, ARE none of these.
 */
const countries = [
  country('USA', 'United States', { postal_code_type: 'ZIP', license_expiry_date: 'MANDATORY' }),
  country('FRA', 'France', {
    issuing_authority_type: 'CENTRAL',
    issuing_authority_name: 'Préfecture',
    license_issue_date: 'OPTIONAL',
    license_expiry_date: 'UNSUPPORTED',
    postal_code_type: 'CODE',
  }),
  country('ARE', 'Emirates', {}),
];
const profile = {
  contact_profile: { phones: [{ phone_number: '7700900123' }] },
  address_profile: { city: 'Leeds', postal: 'LS1 1AA', country_code: 'GB' },
};

let store: ReturnType<typeof makeStore>;
// A reset drops the answers as well as the calls, so a rejection set by one test doesn't reach the
// next.
beforeEach(() => {
  mockStates.mockReset().mockResolvedValue({});
  mockUpdate.mockReset().mockResolvedValue({});
  i18n.install('en_GB', {
    invalid_email_inline_error: 'Invalid',
    duplicate_email_inline_error: 'In use',
    email_required_modal_save_cta: 'Save',
    email_required_modal_remind_cta: 'Later',
    error_generic_title: 'Something went wrong',
  });
  const fill = (state: State, { type }: { type: string }) =>
    type === 'fill'
      ? state
          .setIn(key('nuvi.tovo.location.countries.countries'), fromJS(countries))
          .setIn(
            key('nuvi.tovo.location.states_or_provinces'),
            fromJS({
              USA: {
                region_lists: [{ country_subdivision_code: 'IL', country_subdivision_name: 'Illinois' }],
              },
            }),
          )
          .setIn(key('nuvi.session.prax.profile'), fromJS(profile))
      : state;
  store = makeStore({ modal: '' }, [fill, modalsReducer]);
  // showModal gets no store from its caller, so the one that visibleModal reads has to be the
  // global one too.
  setGlobalStore(store);
  store.dispatch({ type: 'fill' });
});
const wrapper = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>;
const visibleModal = () => selectModalVisible(store.getState());

describe("the rules of a driver's licence", () => {
  const clearZipcodeValue = jest.fn();
  const setErrorMessage = jest.fn();
  const start = (driversCountry?: string) => {
    clearZipcodeValue.mockClear();
    return renderHook(() => useDriverDetailsForm({ setErrorMessage, driversCountry, clearZipcodeValue }), {
      wrapper,
    }).result;
  };

  it("begins with the region's country, and follows each choice", async () => {
    const form = start();
    const seen = () => {
      const { issuingAuthorityOptions, shouldShowIssueDate, shouldShowExpirationDate, shouldShowPostalCode } =
        form.current;
      // The digits stand for issue date, expiry date and postal code in this order: "011" means no
      // issue date, but the other two.
      return [
        issuingAuthorityOptions.map(({ label }) => label).join(),
        [shouldShowIssueDate, shouldShowExpirationDate, shouldShowPostalCode].map(Number).join(''),
      ];
    };
    expect(form.current.defaultIssueCountry?.value).toBe('USA');
    expect(seen()).toEqual(['Illinois', '011']);
    await act(() => form.current.onIssueCountrySelected('FRA', 1));
    expect(seen()).toEqual(['Préfecture', '101']);
    // USA and FRA both have postal codes, so what was typed may stay.
    expect(clearZipcodeValue).not.toHaveBeenCalled();
    // The country chosen now has no postal codes; the one before had.
    await act(() => form.current.onIssueCountrySelected('ARE', 0));
    expect(seen()).toEqual(['', '000']);
    expect(clearZipcodeValue).toHaveBeenCalledTimes(1);
    await act(() => form.current.onIssueCountrySelected('ARE', 0));
    // The country at the start asks for no states, and ARE chosen a second time doesn't ask again.
    expect(mockStates.mock.calls).toEqual([['FRA'], ['ARE']]);
  });

  it('knows the one authority of the first country, and tells when the states do not come', async () => {
    const form = start('FRA');
    expect(form.current.issuingAuthority).toBe('Préfecture');
    const log = jest.spyOn(console, 'error').mockImplementation(() => {});
    // Set after the start, so that the choice of USA is what fails.
    mockStates.mockRejectedValue({ code: 'X', message: 'No states' });
    await act(() => form.current.onIssueCountrySelected('USA', 2));
    // The choice holds although its states could not be fetched.
    expect(form.current.selectedCountryCode).toBe('USA');
    expect(setErrorMessage).toHaveBeenCalledWith('No states');
    expect(visibleModal()).toBe('defaultError');
    log.mockRestore();
  });
});

describe('asking for another e-mail address', () => {
  const showDeals = jest.fn();
  function Asking({ next }: { next?: Parameters<typeof useDuplicateEmailModal>[0] }) {
    const { disabledCTA, handleCloseDupeEmailModal, ...modal } = useDuplicateEmailModal(next);
    return (
      <DuplicateEmailModal
        {...modal}
        modalId="dupeEmailDashboard"
        disabled={disabledCTA}
        onDismissModal={() => void handleCloseDupeEmailModal('dupeEmailDashboard')}
      />
    );
  }
  const ask = (next?: Parameters<typeof useDuplicateEmailModal>[0]) => {
    showDeals.mockClear();
    store.dispatch({ type: 'fill' });
    render(<Asking next={next} />, { wrapper });
    act(() => void showModal('dupeEmailDashboard'));
  };
  const type = (text: string) => fireEvent.changeText(screen.getByTestId('dupeEmailModal'), text);
  // The async act lets the promises begun by the press run on, so the expectations after it see
  // the outcome of a save.
  const press = (name: string) => act(async () => void fireEvent.press(screen.getByText(name)));

  it('judges the address while it is typed, and saves a good one with the rest of the profile', async () => {
    ask();
    await press('Save');
    expect(screen.getByText('Invalid')).toBeTruthy();
    type('a');
    type('');
    expect(screen.queryByText('Invalid')).toBeNull();
    type('alex@exam');
    expect(screen.getByText('Invalid')).toBeTruthy();
    type('alex@example.com');
    expect(screen.queryByText('Invalid')).toBeNull();
    await press('Save');
    // A single call in the list also proves that the first Save, pressed with no address, didn't
    // reach the service.
    expect(mockUpdate.mock.calls).toMatchObject([
      [
        {
          email: 'alex@example.com',
          city: 'Leeds',
          zipCode: 'LS1 1AA',
          phones: profile.contact_profile.phones,
        },
      ],
    ]);
    expect(visibleModal()).toBe('');
  });

  // The code decides the text: a known one leads to a translated text, an unknown one to the
  // message of the failure itself. The code counts too when it sits in a list under messages.
  it.each([
    [{ code: 'RNTR72003', message: 'E1' }, 'In use'],
    [{ code: 'PRAX_PROFILE_INDIVIDUAL_DUPLICATE_EMAIL', message: 'E1' }, 'In use'],
    [{ code: 'RNTR00304', message: 'E1' }, 'Invalid'],
    [{ code: 'OTHER', message: 'Not today' }, 'Not today'],
    [{ messages: [{ code: 'RNTR72003', message: 'E1' }] }, 'In use'],
    // After a forced update.
    [null, undefined],
  ])('stays open after the failure %j, with the text %s', async (failure, text) => {
    ask();
    mockUpdate.mockRejectedValue(failure);
    type('alex@example.com');
    await press('Save');
    expect(visibleModal()).toBe('dupeEmailDashboard');
    if (text) expect(screen.getByText(text)).toBeTruthy();
    // The second press proves that a failure leaves the button usable.
    await press('Save');
    expect(mockUpdate).toHaveBeenCalledTimes(2);
  });

  // Each row holds the argument of the hook, the modal expected afterwards and the number of calls
  // to showDeals. Without an argument the modal just closes.
  it.each([
    [undefined, '', 0],
    [{ hasDnrError: true, setShowDealsModal: showDeals }, 'dashboardDnrError', 0],
    [{ hasDnrError: false, setShowDealsModal: showDeals }, '', 1],
  ])('is put off, and with %j the modal "%s" follows', async (next, modal, deals) => {
    ask(next);
    await press('Later');
    expect(visibleModal()).toBe(modal);
    expect(showDeals).toHaveBeenCalledTimes(deals);
  });
});

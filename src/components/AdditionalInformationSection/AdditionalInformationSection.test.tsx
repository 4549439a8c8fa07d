/*
 * Renders the section on the real store and checks what a renter reads and can press. `show`
 * writes the reservation into the state before it renders, and navigation is a mock, so a press is
 * judged by the call it makes.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { setNuviState } from '@/client-library/actions/nuvi-state';
import type { ContractAnswer, ContractField, Reservation } from '@/client-library/records';
import { RouteConstants } from '@/foundation/constants';
import { review } from '@/localization/dictionaries/en_GB/review';
import { i18n } from '@/localization/i18n';
import { navigateTo } from '@/navigation';
import { globalDispatch } from '@/state/global-store';
import { key } from '@/state/selecting';
import { store } from '@/state/store';

import { AdditionalInformationSection } from './AdditionalInformationSection';

jest.mock('@/navigation', () => ({ navigateTo: jest.fn() }));

beforeAll(() => i18n.install('en_GB', review));

/**
 * An optional text question unless `more` says otherwise, which is spread last to win. The id
 * doubles as the name that shows.
 */
const question = (id: string, more: Partial<ContractField>): ContractField => ({
  id,
  sequence: 1,
  name: id,
  type: 'TEXT',
  required: false,
  validate_additional_info: false,
  supported_values: [],
  ...more,
});

/**
 * Without `enableEdition` the component falls back to its own default, true.
 */
function show(questions: ContractField[], answers: ContractAnswer[], enableEdition?: boolean) {
  globalDispatch(
    setNuviState(key('nuvi.session.prax.reservation'), {
      contract_details: { additional_information: questions },
      additional_information: answers,
    } as Partial<Reservation> as Reservation),
  );
  render(
    <Provider store={store}>
      <AdditionalInformationSection enableEdition={enableEdition} />
    </Provider>,
  );
}

it('asks for what is missing, and names all that the account wants to know', () => {
  // Cost centre is required and unanswered, so the prompt takes the place of the list.
  show([question('Cost centre', { required: true }), question('Project', {})], []);
  screen.getByText('Add your Cost centre, Project (Optional)');
  fireEvent.press(screen.getByRole('button', { name: 'Add Your Information' }));
  expect(navigateTo).toHaveBeenCalledWith({
    pathname: RouteConstants.contractAdditionalInformation,
    params: { step: 'REVIEW' },
  });
});

it('shows the answers of a booking, dates as they are read', () => {
  // The answer finds its question by id. Project is required and unanswered too, but with editing
  // off no prompt appears, and the list says 'Not provided'.
  show(
    [question('Start', { type: 'DATE', required: true }), question('Project', { required: true })],
    [{ id: 'Start', value: '2024-05-10' }],
    false,
  );
  screen.getByText('05/10/2024');
  screen.getByText('Not provided');
  expect(screen.queryByRole('button')).toBeNull();
});

it('is left out of a confirmation without questions', () => {
  show([], [], false);
  expect(screen.toJSON()).toBeNull();
});

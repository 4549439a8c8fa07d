/*
 * Checks the rows of the member details against profiles put into the real store. The helper
 * returns the first lines of all cells, followed by the second lines, so the length of the result
 * shows which optional rows exist.
 */
import { render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { setNuviState } from '@/client-library/actions/nuvi-state';
import type { Phone } from '@/client-library/records';
import { globalDispatch } from '@/state/global-store';
import { key } from '@/state/selecting';
import { store } from '@/state/store';
import { MemberDetailsSection } from './MemberDetailsSection';
import { ProfileInfoCellTestIds } from './styles';

const home: Partial<Phone> = { mask_phone_number: '•••12', phone_type: 'HOME' };
const untyped: Partial<Phone> = { mask_phone_number: '•••34' };

function show(profile: object) {
  // The cast lets a test give only the part of the session it needs.
  globalDispatch(setNuviState(key('nuvi.session'), { prax: { profile } } as never));
  render(
    <Provider store={store}>
      <MemberDetailsSection />
    </Provider>,
  );
  // Trimmed because the phone row puts a blank between number and type, which stays behind when
  // there is no type.
  const texts = (id: string) => screen.queryAllByTestId(id).map(({ props }) => String(props.children).trim());
  return [...texts(ProfileInfoCellTestIds.subText1), ...texts(ProfileInfoCellTestIds.subText2)];
}

it('shows the phones that there are, and the company only when there is one', () => {
  const rows = show({ contact_profile: { phones: [home] } });
  // Name, member ID, e-mail, address, phone and loyalty card make six.
  expect(rows).toHaveLength(6);
  expect(rows).toContain('•••12 (HOME)');
});

it('shows a phone of no kind, a short account number, and that a new e-mail address is due', () => {
  const rows = show({
    contact_profile: { phones: [home, untyped], mask_email: 'a•••@example.com' },
    additional_data: { email_update_required: true },
    profile: { customer_details: { contract_name: 'Acme', contract_number: 'X1' } },
  });
  // The account row and the second phone add two to the six.
  expect(rows).toHaveLength(8);
  expect(rows).toEqual(expect.arrayContaining(['•••34', 'Acme (•••X1)']));
  expect(rows).not.toContain('a•••@example.com');
});

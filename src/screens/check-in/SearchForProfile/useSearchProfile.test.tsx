/*
 * Runs the search hook against the real store, with navigation, scanner, countries and lookup
 * mocked. It submits twice, with the scanned number and then with a typed one, and compares the
 * parameters of the two navigations.
 */
import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { useController } from 'react-hook-form';
import { Provider } from 'react-redux';

import type { ParsedBarCode } from '@/foundation/licence-barcode';
import { store } from '@/state/store';
import { useSearchProfile } from './useSearchProfile';

/**
 * Jest lets a mock factory use outside variables if their names begin with mock. The list is never
 * emptied, so the counts below add up.
 */
const mockWays: object[] = [];
let mockScan: (licence: ParsedBarCode) => void;
jest.mock('@/navigation', () => ({ navigateTo: ({ params }: { params: object }) => mockWays.push(params) }));
jest.mock('@/components/LicenceScanner', () => ({
  // Keeps the callback of the latest render, which lets the test play the scanner.
  useLicenceScanner: (onScanned: typeof mockScan) => {
    mockScan = onScanned;
    return {};
  },
}));
jest.mock('@/hooks/useCountries', () => ({ useCountries: () => [] }));
jest.mock('@/services/calls/check-in', () => ({
  // No messages and no driver info, so the lookup leads to the page for adding details, whose
  // parameters are under test.
  driverLookup: async () => ({ session: { check_in: { ticket: { messages: [] } } } }),
}));

const wrapper = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>;

it('hands on what a scanned licence says, but not for the number of another one', async () => {
  const { result } = renderHook(
    () => {
      const search = useSearchProfile();
      return {
        ...search,
        number: useController({ control: search.control, name: 'driverLicenseNumber' }).field,
      };
    },
    { wrapper },
  );
  act(() => mockScan({ licenseNumber: 'A 1', birthDate: '1987-03-14' } as ParsedBarCode));
  const goOn = async (count: number) => {
    act(() => result.current.onContinue());
    await waitFor(() => expect(mockWays).toHaveLength(count));
  };
  await goOn(1);
  act(() => void result.current.number.onChange('B 2'));
  await goOn(2);
  // The second entry is compared in full, so a birth date left over from the scan would fail it.
  expect(mockWays).toEqual([
    expect.objectContaining({ driversNumber: 'A 1', birthDate: '1987-03-14' }),
    { driversNumber: 'B 2', driversCountry: '', driversState: '' },
  ]);
});

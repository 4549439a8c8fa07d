/*
 * Runs findRefusedFields on server failures and compares the names of the fields to type again. A
 * row holds a label, the failure, what was typed over an empty form, and the expected names joined
 * by commas.
 */
import { emptyDriver, type DriverForm } from '../shared/driver/driver-form';
import { findRefusedFields } from './refusals';

const character = (field: string) => ({
  code: 'ZOMQPV00161',
  tech_message: `Bad character, FIELD: ${field}, CODE: 7`,
});

// The blank second line in the street row shows that spaces don't count as typed. The last row
// names a known field, but under another code, so nothing is found.
it.each<[string, { code: string; tech_message?: string }, Partial<DriverForm>, string | undefined]>([
  ['the post code', { code: 'DVRPR10033' }, {}, 'zipCode'],
  ['the phone number', { code: 'DVRPR10112' }, {}, 'phoneNumber'],
  ['a character of the licence', character('licenseNumber'), {}, 'driverLicenseNumber'],
  ['a street', character('streetAddresses'), { addressOne: '#1', addressTwo: ' ' }, 'addressOne'],
  ['two lines', character('streetAddresses'), { addressOne: '#1', addressTwo: 'b' }, 'addressOne,addressTwo'],
  ['a field that is not in the form', character('gender'), {}, undefined],
  ['no field', { code: 'ZOMQPV00161' }, {}, undefined],
  ['something else', { code: 'X', tech_message: 'FIELD: city' }, {}, undefined],
])('knows what to type again when the server refuses %s', (_, failure, typed, names) => {
  const refused = findRefusedFields({ ...failure, message: '' }, { ...emptyDriver, ...typed });
  expect(refused?.names.join()).toBe(names);
});

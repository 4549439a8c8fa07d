export { Flag } from './Flag';
export { getFormattedPhoneInfo, getLocalNumber, isPhoneValid } from './phone-number';
export { PhoneInput } from './PhoneInput';
export type { PhoneInputProps } from './PhoneInput';
export { usePhoneInput } from './usePhoneInput';

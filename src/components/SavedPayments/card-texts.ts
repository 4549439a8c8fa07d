/** "••••1005": the digits that the server shows, behind bullets. */
export const maskCreditCardNumber = (digits: string, bullets = 16): string => '•'.repeat(bullets) + digits;

/** "05/27" of "2027-05" or "2027-05-31"; empty without a month. */
export function formatExpireDate(date: string): string {
  const [year = '', month] = date.split('-');
  return month ? `${month}/${year.slice(-2)}` : '';
}

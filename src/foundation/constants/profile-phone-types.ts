/** The kinds of phone numbers that people have. */
export const ProfilePhoneType = {
  HOME: 'HOME',
  MOBILE: 'MOBILE',
  WORK: 'WORK',
  FAX: 'FAX',
  OTHER: 'OTHER',
} as const;

// Filled next.
export const TermsOfUseUpdatedModalTestIDs = {
  container: 'termsOfUseUpdatedModalContainer',
  contineuCta: 'contineuCta',
  description: 'termfOfUseUpdatedModalDescription',
  link: 'termsOfUseUpdatedModalLink',
} as const;

export function TermsOfUseUpdatedModal() {
  return null;
}

export const servicePartnersModalTestIds = {
  close: 'servicePartnersModalClose',
  zorvi: 'servicePartnersModalZorvi',
  pellmark: 'servicePartnersModalPellmark',
  okCta: 'servicePartnersModalOkCta',
} as const;

/** Tells that only partners have branches here. Shows as `servicePartners`. */
export function ServicePartnersModal() {
  return null;
}

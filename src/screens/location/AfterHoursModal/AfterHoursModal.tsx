export const AfterHoursModalTestIDs = {
  gotItCta: 'gotItCta',
} as const;

export interface AfterHoursModalProps {
  /** Name of the branch. */
  location: string;
}

/** Explains returns to a closed branch. Shows as `afterHoursInformation`. */
export function AfterHoursModal(_props: AfterHoursModalProps) {
  return null;
}

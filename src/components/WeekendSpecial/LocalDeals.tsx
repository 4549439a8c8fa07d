// Filled next.
export interface LocalDealsProps {
  /** Nothing more important is to be shown, so the modal of the offer may open by itself. */
  showDealsModal?: boolean;
}

/** The country's offer for weekends, as long as there is one. */
export function LocalDeals(_props: LocalDealsProps) {
  return null;
}

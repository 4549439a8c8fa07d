import type { TripType } from '@/state/constants/action-keys';

export interface TripTypeTabProps {
  selectedTab: TripType;
  /** Also runs for a press on the selected tab. */
  onChangeSelectedTab: (tripType: TripType) => void;
}

/** Round trip or one-way. */
export function TripTypeTab(_props: TripTypeTabProps) {
  return null;
}

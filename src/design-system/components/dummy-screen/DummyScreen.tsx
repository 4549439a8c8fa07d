// Filled next.
export interface DummyScreenProps {
  screenName: string;
}

/** Stands in for a screen that isn't there yet. */
export function DummyScreen(_props: DummyScreenProps) {
  return null;
}

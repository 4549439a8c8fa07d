// Filled next.
export interface DrawerHeaderProps {
  toggleDrawer: () => void;
  /** The title; the dashboard has none. */
  screenName?: string;
}

/** Stands above every screen of the menu. */
export function DrawerHeader(_props: DrawerHeaderProps) {
  return null;
}

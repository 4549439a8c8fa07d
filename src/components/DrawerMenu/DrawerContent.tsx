// Filled next.
export interface DrawerContentProps {
  closeDrawer: () => void;
  focusedRouteName: string;
}

/** The menu. */
export function DrawerContent(_props: DrawerContentProps) {
  return null;
}

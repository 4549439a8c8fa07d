/** "background" = another app or the launcher is in front; "inactive" = in between. */
export type AppState = 'active' | 'inactive' | 'background';

// Filled next.
/**
 * Takes over the phone's back button while the screen has focus. What the screen gives at its first drawing holds for
 * its whole life: read fresh values from the store.
 */
export function useNativeBackHandler(_shouldDisableGoBack: boolean, _onGoBack?: () => boolean): void {}

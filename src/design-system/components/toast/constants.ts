/**
 * Names the places a toast can take, whose keys form the type.
 */
export const ToastTestIds = { pressableContainer: 'pressableContainer' } as const;

export const ToastPositionOptions = { top: 'top', center: 'center', bottom: 'bottom' } as const;

export type ToastPosition = keyof typeof ToastPositionOptions;

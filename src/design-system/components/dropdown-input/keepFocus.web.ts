/**
 * For what belongs to the field: a press on it would take the field's focus, and with it the list, before the press
 * itself arrives.
 */
export const keepFocus = { onMouseDown: (event: Event) => event.preventDefault() };

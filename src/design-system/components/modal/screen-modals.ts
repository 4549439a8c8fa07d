import { createContext, type Dispatch, type SetStateAction } from 'react';

/**
 * For a layout that draws a header above its screens: around these, it gets the number of modals that cover the screen.
 * They can't reach the header, so that has to darken by itself.
 */
export const ScreenModalsContext = createContext<Dispatch<SetStateAction<number>> | undefined>(undefined);

import {
  createContext,
  use,
  useLayoutEffect,
  useRef,
  useState,
  type Dispatch,
  type ReactNode,
  type SetStateAction,
} from 'react';
import { StyleSheet, View, type ColorValue, type ViewProps } from 'react-native';

import { focusScreenReader } from '@/platform/screen-reader-focus';
import { asHeaderAbove } from '@/platform/taps';
import { ModalAwareAccessibleView } from '../modal-aware-view';
import type { ReaderFocus } from './useReaderFocus';

interface Backdrop {
  color: ColorValue;
}

/** Those of the modals that lie over the screens. */
const BackdropsContext = createContext<readonly Backdrop[]>([]);
const SetBackdropsContext = createContext<Dispatch<SetStateAction<readonly Backdrop[]>> | undefined>(
  undefined,
);

/** In the header of a layout: where its title goes, which names one screen after the other. */
export const TitleOfLayout = createContext<ReaderFocus | undefined>(undefined);
/** The same for the screens below. */
const TitleAboveContext = createContext<ReaderFocus | undefined>(undefined);

interface ScreensWithHeaderProps {
  /** A `LayoutHeader`, with modals of its own if need be. Absent where the navigator draws it. */
  header?: ReactNode;
  /** The navigator. */
  children: ReactNode;
}

/** For a layout that draws a header above its screens. Their modals can't reach it, so it darkens along with them. */
export function ScreensWithHeader({ header, children }: ScreensWithHeaderProps) {
  const [backdrops, setBackdrops] = useState<readonly Backdrop[]>([]);
  const title: ReaderFocus = useRef(null);
  return (
    <BackdropsContext value={backdrops}>
      <TitleOfLayout value={title}>{header}</TitleOfLayout>
      <TitleAboveContext value={title}>
        <SetBackdropsContext value={setBackdrops}>{children}</SetBackdropsContext>
      </TitleAboveContext>
    </BackdropsContext>
  );
}

/** The band of such a header. While a modal covers the screen, nothing in it can be pressed or read out. */
export function LayoutHeader({ children, ...band }: ViewProps) {
  return (
    <ModalAwareAccessibleView ref={asHeaderAbove} {...band}>
      {children}
      {use(BackdropsContext).map(({ color }, index) => (
        <View key={index} style={[StyleSheet.absoluteFill, { backgroundColor: color }]} />
      ))}
    </ModalAwareAccessibleView>
  );
}

/** Leads the screen reader to the title above the screen it stands in, once that has opened. A title of its own comes later. */
export function HeaderAbove() {
  const title = use(TitleAboveContext);
  useLayoutEffect(() => {
    if (title) focusScreenReader(title);
  }, [title]);
  return null;
}

/** Lays the backdrop of a modal over the header too, while the modal covers its screen. */
export function useBackdropOverHeader(isCovering: boolean, color: ColorValue): void {
  const setBackdrops = use(SetBackdropsContext);
  useLayoutEffect(() => {
    if (!isCovering || !setBackdrops) return;
    const backdrop = { color };
    setBackdrops(all => [...all, backdrop]);
    return () => setBackdrops(all => all.filter(other => other !== backdrop));
  }, [isCovering, color, setBackdrops]);
}

import { useIsFocused } from 'expo-router';
import { useEffect, useEffectEvent } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import type { ToastId } from '@/foundation/constants';
import { withLayoutAnimation } from '@/hooks/withLayoutAnimation';
import { asMessage } from '@/platform/taps';
import { hideToast } from '@/state/app-slices';
import { selectToastVisible } from '@/state/selectors/app-ui';
import { useAppSelector } from '@/state/use-app-selector';
import { BorderRadiuses, Colors, Padding } from '../../theme';
import { Text } from '../text';
import { announceToasts } from './missing-toasts';

/** What each toast says. */
export type ToastTexts = Readonly<Partial<Record<ToastId, string>>>;

interface ToastsProps {
  texts: ToastTexts;
  /** The room below a toast. */
  edge: number;
}

const SHOWN_MS = 5000;

export const ToastTestId = 'toast';

/** The toasts of a screen. Screens below can have the same ones, so only that in front draws them. */
export function Toasts(props: ToastsProps) {
  return useIsFocused() && <ToastsInFront {...props} />;
}

function ToastsInFront({ texts, edge }: ToastsProps) {
  const visible = useAppSelector(selectToastVisible);
  const ids = (Object.keys(texts) as ToastId[]).filter(id => texts[id]).join();
  useEffect(() => announceToasts(ids.split(',') as ToastId[]), [ids]);

  const text = visible && texts[visible];
  return text ? <Toast key={visible} id={visible} text={text} edge={edge} /> : null;
}

function Toast({ id, text, edge }: { id: ToastId; text: string; edge: number }) {
  const hide = withLayoutAnimation(() => hideToast(id));
  const hideLater = useEffectEvent(hide);
  useEffect(() => {
    // When the same toast waits a second time it stays, and its time starts anew.
    const timer = setInterval(() => hideLater(), SHOWN_MS);
    return () => clearInterval(timer);
  }, []);
  // Leaving the screen makes room for the next toast.
  useEffect(() => () => hideToast(id), [id]);

  return (
    <View aria-live="polite" style={[styles.room, { paddingBottom: edge }]}>
      <Pressable ref={asMessage} onPress={hide} style={styles.bar} testID={ToastTestId}>
        <Text variant="bodyDisclaimerBold" color={Colors.primaryWhite} textAlign="center">
          {text}
        </Text>
      </Pressable>
    </View>
  );
}

const styles = StyleSheet.create({
  /** The page gives it up, so that nothing to press ever lies below. */
  room: { paddingTop: Padding.nano, paddingHorizontal: Padding.xxSmall },
  bar: {
    padding: Padding.xxSmall,
    borderRadius: BorderRadiuses.medium,
    backgroundColor: Colors.primaryBlack,
  },
});

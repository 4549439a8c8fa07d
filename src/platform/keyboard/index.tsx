import { createContext, use, useEffect, useLayoutEffect, useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import {
  KeyboardProvider as KeyboardWatch,
  KeyboardContext as WatchContext,
  useKeyboardContext as useWatch,
} from 'react-native-keyboard-controller';

export {
  KeyboardAvoidingView,
  KeyboardAwareScrollView,
  KeyboardStickyView,
} from 'react-native-keyboard-controller';
export type { KeyboardAwareScrollViewRef } from 'react-native-keyboard-controller';

type Watch = ReturnType<typeof useWatch>;

interface Keyboard {
  /** What it sees. Absent until it stands. */
  watch?: Watch;
  /** Starts the watch at once. */
  setIsWatching: (isWatching: true) => void;
}

const KeyboardContext = createContext<Keyboard>({ setIsWatching: () => undefined });

/**
 * The library watches the keyboard from a view of its own, which may stand anywhere. It needs all of the animations, and
 * the first page would wait for them: so it comes right after that page, or with the first one that has fields.
 */
export function KeyboardProvider({ children }: { children: ReactNode }) {
  const [isWatching, setIsWatching] = useState(false);
  const [watch, setWatch] = useState<Watch>();
  useEffect(() => void requestIdleCallback(() => setIsWatching(true)), []);
  return (
    <KeyboardContext value={{ watch, setIsWatching }}>
      {children}
      {isWatching && (
        <View style={styles.watch}>
          <KeyboardWatch>
            <Report to={setWatch} />
          </KeyboardWatch>
        </View>
      )}
    </KeyboardContext>
  );
}

function Report({ to }: { to: (watch: Watch) => void }) {
  const watch = useWatch();
  useLayoutEffect(() => to(watch), [to, watch]);
  return null;
}

/** Around what moves with the keyboard. It is drawn once there is a watch, still before anything shows. */
export function FollowKeyboard({ children }: { children: ReactNode }) {
  const { watch, setIsWatching } = use(KeyboardContext);
  useLayoutEffect(() => setIsWatching(true), [setIsWatching]);
  return watch && <WatchContext value={watch}>{children}</WatchContext>;
}

const styles = StyleSheet.create({ watch: { position: 'absolute', width: 0, height: 0 } });

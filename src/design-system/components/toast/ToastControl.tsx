import { cloneElement, type ReactElement } from 'react';
import { LayoutAnimation } from 'react-native';

import type { ToastId } from '@/foundation/constants';
import { withLayoutAnimation } from '@/hooks/withLayoutAnimation';
import { hideToast, showToast, toggleToast } from '@/state/app-slices';

interface ToastControlProps {
  /** Normally a `Toast`. */
  children: ReactElement;
  /** The toast to act on. */
  id: ToastId;
  /** "toggle" when absent. */
  actionType?: 'open' | 'close' | 'toggle';
  /** The child's input that takes the press handler, "onPress" when absent. */
  pressPropName?: string;
  /** The child's input that takes the id, "toastId" when absent. */
  toastChildIdPropName?: string;
  /** Animates the change; on when absent. */
  addLayoutAnimation?: boolean;
}

const actions = { open: showToast, close: hideToast, toggle: toggleToast };

/** Gives a toast its id, and hides it when it is pressed. Around a button it can show one. */
export function ToastControl({
  children,
  id,
  actionType = 'toggle',
  pressPropName = 'onPress',
  toastChildIdPropName = 'toastId',
  addLayoutAnimation = true,
}: ToastControlProps) {
  const act = () => actions[actionType](id);
  return cloneElement(children as ReactElement<Record<string, unknown>>, {
    [pressPropName]: addLayoutAnimation ? withLayoutAnimation(act, LayoutAnimation.Presets.linear) : act,
    [toastChildIdPropName]: id,
  });
}

import { useEffect, useState } from 'react';
import { View, type StyleProp, type ViewStyle } from 'react-native';

import { ModalIds, type ModalId } from '@/foundation/constants';
import { leaveLoader } from '@/hooks/useCallUnderLoader';
import { useTimeout } from '@/hooks/useTimeout';
import { tx } from '@/localization';
import { holdBackKey } from '@/navigation/back-key';
import { selectMayLeaveLoader, selectModalVisible } from '@/state/selectors/app-ui';
import { useAppSelector } from '@/state/use-app-selector';

import { Loader, loadingAnimations } from '../loader';
import { Modal } from '../modal';
import { Text } from '../text';
import { loadingModalStyles } from './styles';

interface LoadingModalProps {
  /** "loadingModal" when absent. */
  id?: ModalId;
  /** Takes the place of the whole screen, for a long wait that leads to another one. */
  fullScreen?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
}

/**
 * Covers the screen while a call runs, and takes the back key: else the answer would come to people who have left. Who has
 * waited long gets their screen back by it. Show it with `useCallUnderLoader`, which can also let them leave at once.
 */
export function LoadingModal({
  id = ModalIds.loadingModal,
  fullScreen = false,
  containerStyle,
}: LoadingModalProps) {
  const holdsPeople = useAppSelector(
    state => selectModalVisible(state) === id && !selectMayLeaveLoader(state),
  );
  useEffect(() => (holdsPeople ? holdBackKey(leaveLoader) : undefined), [holdsPeople]);

  return (
    <Modal.Root
      id={id}
      fullScreen={fullScreen}
      containerStyle={containerStyle}
      cardStyle={!fullScreen && loadingModalStyles.loader}
    >
      {/* Without it a screen reader would find nothing on the screen. */}
      <View accessible accessibilityRole="progressbar">
        <Loader
          loaderSize="large"
          animation={fullScreen ? loadingAnimations.greenKWhiteClearBack : undefined}
        />
      </View>
      <LongWait />
    </Modal.Root>
  );
}

/** On a bad line a call has a minute. Whoever sees nothing happen for so long closes the app. */
const LONG_WAIT_MS = 30_000;

function LongWait() {
  const [isLong, setIsLong] = useState(false);
  useTimeout(() => setIsLong(true), LONG_WAIT_MS);
  if (!isLong) return null;
  return (
    <View accessibilityLiveRegion="polite" style={loadingModalStyles.longWait}>
      <Text textAlign="center">{tx('loader_long_wait')}</Text>
    </View>
  );
}

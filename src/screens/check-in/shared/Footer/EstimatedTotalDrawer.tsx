import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { PullUpDrawer, Text } from '@/design-system';
import { useTextSize } from '@/design-system/theme';
import { tx } from '@/localization';
import { EstimatedTotal, EstimatedTotalDetails } from './EstimatedTotal';
import { styles } from './styles';
import { useEstimatedTotalDrawer } from './useEstimatedTotalDrawer';

const DRAG_BAR_WIDTH = 40;

interface EstimatedTotalDrawerProps {
  /** The buttons below it. */
  children: ReactNode;
  /** Distance of the open drawer from the top, 250 when absent. */
  maxY?: number;
}

/** What the rental will cost, to be pulled up from the edge. All figures are the server's. */
export function EstimatedTotalDrawer({ children, maxY = 250 }: EstimatedTotalDrawerProps) {
  const { drawer, isBackDrop, onDrawerYChange } = useEstimatedTotalDrawer();
  const { isTextLarge } = useTextSize();
  return (
    <>
      {isBackDrop && <View style={[StyleSheet.absoluteFill, styles.backdrop]} />}
      <PullUpDrawer
        ref={drawer}
        maxY={maxY}
        dragBarWidth={DRAG_BAR_WIDTH}
        onYChange={onDrawerYChange}
        childrenAttachToBottom={children}
        headerContent={
          <View style={[isTextLarge ? styles.above : styles.beside, styles.header]}>
            <Text flexStyle={!isTextLarge && styles.label}>{tx('check_in_estimated_total_drawer')}</Text>
            <EstimatedTotal variant="headingMdBold" />
          </View>
        }
      >
        <EstimatedTotalDetails />
      </PullUpDrawer>
    </>
  );
}

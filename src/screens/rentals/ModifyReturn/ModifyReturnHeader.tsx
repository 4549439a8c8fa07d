import { StyleSheet, View } from 'react-native';

import { ProgressBar } from '@/components/ReservationHeader/ProgressBar';
import { Header } from '@/design-system';
import { ModalAwareAccessibleView } from '@/design-system/components/modal-aware-view';
import { Colors, Padding } from '@/design-system/theme';
import { tx } from '@/localization';
import { useModifyReturnHeader } from './useModifyReturnHeader';

export const CMBarTestID = 'CMBar';

export interface ModifyReturnHeaderProps {
  /** Darkens it, for a modal that covers only the screen below. */
  isCovered: boolean;
}

/** The one header of both steps. */
export function ModifyReturnHeader({ isCovered }: ModifyReturnHeaderProps) {
  const { titleKey, onBack, onClose, progress } = useModifyReturnHeader();
  return (
    <ModalAwareAccessibleView style={styles.header}>
      <Header
        title={tx(titleKey)}
        leftIconProps={
          onBack && { name: 'chevronLeft', buttonAccessibilityLabel: '{Go back}', onPress: onBack }
        }
        rightIconProps={{
          name: 'x2',
          buttonAccessibilityLabel: tx('standard_close_button'),
          onPress: onClose,
        }}
      />
      <ProgressBar progress={progress} steps={3} testID={CMBarTestID} />
      {isCovered && <View style={styles.shade} />}
    </ModalAwareAccessibleView>
  );
}

const styles = StyleSheet.create({
  header: { backgroundColor: Colors.primary1, paddingBottom: Padding.nano },
  shade: { ...StyleSheet.absoluteFill, backgroundColor: Colors.primaryBlackTransparent },
});

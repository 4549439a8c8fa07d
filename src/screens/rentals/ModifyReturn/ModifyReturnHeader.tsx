/*
 * Draws the title bar and the progress bars above the steps of a return change. What they show
 * comes from useModifyReturnHeader, which follows the current route, so the header takes no props
 * and the steps need not pass it anything.
 */
import { StyleSheet } from 'react-native';

import { StepBars } from '@/components/ReservationHeader/StepBars';
import { Header } from '@/design-system';
import { LayoutHeader } from '@/design-system/components/modal';
import { Colors, Padding } from '@/design-system/theme';
import { tx } from '@/localization';
import { useModifyReturnHeader } from './useModifyReturnHeader';

export const CMBarTestID = 'CMBar';

/** The one header of both steps. */
export function ModifyReturnHeader() {
  // On the first step onBack is undefined, so leftIconProps is undefined too; on the second it is
  // a function and the chevron gets its props.
  const { titleKey, onBack, onClose, progress } = useModifyReturnHeader();
  return (
    <LayoutHeader style={styles.header}>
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
      <StepBars progress={progress} steps={3} testID={CMBarTestID} />
    </LayoutHeader>
  );
}

const styles = StyleSheet.create({
  header: { backgroundColor: Colors.primary1, paddingBottom: Padding.nano },
});

/*
 * Draws the first step of changing a return: the branch, the pickup and return times, and a button
 * to go on. State and handlers come from useModifyMyReturn as one step object. The button is
 * disabled until the return has both a date and a time, and the branch section is left out while
 * no branch is known.
 */
import { Button, Screen, Text } from '@/design-system';
import { ModalIds } from '@/foundation/constants';
import { dialNumber } from '@/foundation/links';
import { tx } from '@/localization';
import { CallAboutReturnModal } from '../ModifyReturn/CallAboutReturnModal';
import { ModifyReturnLocationInfo } from './ModifyReturnLocationInfo';
import { ModifyReturnPickupReturnDate } from './ModifyReturnPickupReturnDate';
import { styles } from './styles';
import { useModifyMyReturn } from './useModifyMyReturn';

/** The first step: when the car comes back. */
export function ModifyMyReturn() {
  // The hook hands the id modifyMyReturnErrorContactModal to its submit step, so the modal mounted
  // below must keep that same id.
  const step = useModifyMyReturn();
  return (
    <Screen
      hasFields={false}
      contentStyle={styles.page}
      footer={
        <>
          <Text textAlign="center">{tx('modify_return_cost_disclaimer')}</Text>
          <Button
            label={tx('modify_return_continue_cta')}
            width="100%"
            disabled={step.disableContinue}
            onPress={step.onContinueClicked}
          />
        </>
      }
      modals={<CallAboutReturnModal id={ModalIds.modifyMyReturnErrorContactModal} />}
    >
      {step.returnBranch && (
        <ModifyReturnLocationInfo
          location={step.returnBranch}
          onCallSupportClicked={dialNumber(step.contactUs)}
        />
      )}
      <ModifyReturnPickupReturnDate
        pickupDate={step.pickupDate}
        pickupTime={step.pickupTime}
        returnDate={step.returnDate}
        returnTime={step.returnTime}
        onReturnDatePressed={step.handleReturnDateClicked}
        onReturnTimePressed={step.handleReturnTimeClicked}
      />
    </Screen>
  );
}

import { trackActionForAdobe } from '@/analytics';
import { Button, Text } from '@/design-system';
import { loadingAnimations } from '@/design-system/components/loader';
import type { ModalId } from '@/foundation/constants';
import { tx } from '@/localization';
import { showModal } from '@/state/app-slices';

export interface FooterButtonsProps {
  handleOnContinuePress: () => void;
  /** "Continue" when absent. */
  label?: string;
  /** Both buttons take no press. */
  disabled?: boolean;
  /** Both show a loader. They take presses unless they are disabled too. */
  isLoading?: boolean;
  /** Below the buttons. */
  finePrint?: string;
  /** Adds the way out of a change. */
  isModify?: boolean;
  /** The name of the step, in what that way out tracks. */
  analyticsAction?: string;
  /** The modal that it shows. */
  exitModalId?: ModalId;
  /** Runs in place of both. */
  handleOnExitPress?: () => void;
  /** Of the continue button, as is the test id. */
  borderRadius?: number;
  testId?: string;
}

/** What leads on from a step, and out of it. */
export function FooterButtons({
  handleOnContinuePress,
  label = tx('standard_continue_cta'),
  disabled,
  isLoading,
  finePrint,
  isModify = false,
  analyticsAction,
  exitModalId,
  handleOnExitPress,
  borderRadius,
  testId,
}: FooterButtonsProps) {
  const exit = () => {
    if (analyticsAction) trackActionForAdobe({ action: `${analyticsAction}:exit without modifying` });
    if (exitModalId) showModal(exitModalId);
  };
  return (
    <>
      <Button
        label={label}
        width="100%"
        disabled={disabled}
        loading={isLoading}
        borderRadius={borderRadius}
        onPress={handleOnContinuePress}
        testID={testId}
      />
      {isModify && (
        <Button
          variant="secondary"
          label={tx('post_checkin_exit_without_modifying_cta')}
          width="100%"
          disabled={disabled}
          loading={isLoading}
          loadingAnimation={loadingAnimations.greenCircle}
          onPress={handleOnExitPress ?? exit}
        />
      )}
      {finePrint ? (
        <Text variant="bodyDisclaimer" textAlign="center">
          {finePrint}
        </Text>
      ) : null}
    </>
  );
}

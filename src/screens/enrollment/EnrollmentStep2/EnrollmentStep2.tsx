/*
 * Shows the second enrolment step with one of two faces: the address already in the draft, to keep
 * or to change, or the form to type one. The hook owns the form and decides between the two; a
 * wish to change the address turns that decision round, and the next render falls through to the
 * form.
 */
import { BackHeader } from '@/components/BackHeader';
import { tx } from '@/localization';
import { AfterStep1 } from '../form/AfterStep1';
import { EnrollmentFormStep2 } from '../form/EnrollmentFormStep2';
import { EnrollmentPage } from '../form/EnrollmentPage';
import { EnrollmentRequiredText } from '../form/EnrollmentRequiredText';
import { StepsSection } from '../form/StepsSection';
import { useFormKeyMaps } from '../form/useFormKeyMaps';
import { HasFoundAddress } from './HasFoundAddress';
import { useEnrollmentStep2 } from './useEnrollmentStep2';

/** Where somebody lives who joins Kovara Plus. */
export const EnrollmentStep2 = () => (
  <AfterStep1>
    <Step2 />
  </AfterStep1>
);

function Step2() {
  // Both hooks stand above the early return, because React needs the same hooks in the same order
  // when the found address gives way to the form.
  const { form, ...step } = useEnrollmentStep2();
  const { errorToKeyMapStep2 } = useFormKeyMaps();
  const header = <BackHeader title={tx('enroll_window_title')} />;
  if (step.hasFoundAddress) {
    return (
      <HasFoundAddress
        header={header}
        mockAddress={step.mockAddress}
        handleKeepAddress={step.handleKeepAddress}
        handleChangeAddress={step.handleChangeAddress}
      />
    );
  }
  return (
    <EnrollmentPage
      header={header}
      form={form}
      errorToKeyMap={errorToKeyMapStep2}
      action={tx('next_button_title')}
      onPressAction={step.handleStepTwoSubmit}
    >
      <StepsSection currentStep="2" title={tx('enroll_step_2_new_user_header')} />
      <EnrollmentRequiredText />
      <EnrollmentFormStep2 form={form} />
    </EnrollmentPage>
  );
}

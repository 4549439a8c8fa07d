/*
 * Draws the last enrolment step: contact details, password and marketing consent, with a button
 * that joins. The hook gives the form and the joining object; a press validates the form and
 * starts joining, and the modals report on it. Once the errors are read, the way leads to the long
 * page.
 */
import { View } from 'react-native';

import { BackHeader } from '@/components/BackHeader';
import { MarketingConsent } from '@/components/PrivacyPolicyLink/MarketingConsent';
import { tx } from '@/localization';
import { AfterStep1 } from '../form/AfterStep1';
import { EnrollmentFormStep3 } from '../form/EnrollmentFormStep3';
import { EnrollmentPage } from '../form/EnrollmentPage';
import { EnrollmentRequiredText } from '../form/EnrollmentRequiredText';
import { StepsSection } from '../form/StepsSection';
import { useFormKeyMaps } from '../form/useFormKeyMaps';
import { JoinModals } from '../join/JoinModals';
import { styles } from './styles';
import { useEnrollmentStep3 } from './useEnrollmentStep3';

/** How somebody who joins Kovara Plus can be reached and will sign in. */
export const EnrollmentStep3 = () => (
  <AfterStep1>
    <Step3 />
  </AfterStep1>
);

function Step3() {
  // Submitting runs through the same joining object that the modals get, so both have to come from
  // this one call of the hook.
  const { form, joining, ...step } = useEnrollmentStep3();
  const { errorToKeyMapStep3 } = useFormKeyMaps();
  return (
    <EnrollmentPage
      header={<BackHeader title={tx('enroll_window_title')} />}
      form={form}
      errorToKeyMap={errorToKeyMapStep3}
      action={tx('enroll_join_action')}
      onPressAction={step.onSubmit}
      modals={<JoinModals joining={joining} onErrorsRead={step.navigateToCombinedEnrollment} />}
    >
      <StepsSection currentStep="3" title={tx('enroll_third_step_title')} />
      <EnrollmentRequiredText />
      <EnrollmentFormStep3 form={form} />
      <View style={styles.consent}>
        <MarketingConsent />
      </View>
    </EnrollmentPage>
  );
}

/*
 * Shows the first enrolment step: a privacy link, a button that scans a licence, and the licence
 * fields, which can be typed as well. useEnrollmentStep1 owns the form, the list of scans and the
 * handlers, and this component connects them to the page. Each scan makes the list longer, and its
 * length is the key of the fields, so they mount anew with the scanned country and authority.
 */
import { DriversLicenseScannerModal, ScanDLButton } from '@/components/LicenceScanner';
import { Header, TextButton } from '@/design-system';
import { tx } from '@/localization';
import { EnrollmentFormStep1 } from '../form/EnrollmentFormStep1';
import { EnrollmentPage } from '../form/EnrollmentPage';
import { EnrollmentRequiredText } from '../form/EnrollmentRequiredText';
import { StepsSection } from '../form/StepsSection';
import { useFormKeyMaps } from '../form/useFormKeyMaps';
import { styles } from './styles';
import { useEnrollmentStep1 } from './useEnrollmentStep1';

/** Who joins Kovara Plus, by the driver's licence. */
export function EnrollmentStep1() {
  const { form, scans, ...step } = useEnrollmentStep1();
  const { errorToKeyMapStep1 } = useFormKeyMaps();
  // The newest scan counts. Before the first one this is undefined, and so are both licence props.
  // After a second scan the key changes from 1 to 2 and the props come from the second licence;
  // the form lives in the hook above the fields, so it isn't created again.
  const licence = scans.at(-1);
  return (
    <EnrollmentPage
      header={
        <Header
          title={tx('enroll_window_title')}
          leftIconProps={{ name: 'x2', buttonAccessibilityLabel: 'Go Back', onPress: step.handleClose }}
        />
      }
      form={form}
      errorToKeyMap={errorToKeyMapStep1}
      action={tx('next_button_title')}
      onPressAction={step.handleStepOneSubmit}
      modals={<DriversLicenseScannerModal {...step.scannerModalControl} />}
    >
      <StepsSection currentStep="1" title={tx('enroll_license_info_header')}>
        <TextButton
          underlined
          textSize="small"
          title={step.privacyLinkTitle}
          onPress={step.navigateToPrivacyPolicy}
          style={styles.policy}
          labelStyle={styles.policyText}
        />
        <ScanDLButton onPress={step.scan} containerStyle={styles.scan} />
      </StepsSection>
      <EnrollmentRequiredText />
      <EnrollmentFormStep1
        key={scans.length}
        form={form}
        driversCountry={licence?.issuingCountry}
        issuingAuthority={licence?.addressState}
      />
    </EnrollmentPage>
  );
}

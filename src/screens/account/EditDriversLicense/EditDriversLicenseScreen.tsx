/*
 * Frames the licence form with a header, a scan button, a save button and two dialogs, one for
 * contact after an error and one for the scanner. A single call of useDriversLicenseForm serves
 * them all, so the scanner and the typed fields work on the same form.
 */
import { BackHeader } from '@/components/BackHeader';
import { DriversLicenseScannerModal, ScanDLButton } from '@/components/LicenceScanner';
import { Button, Screen } from '@/design-system';
import { CallAboutErrorModal } from '@/design-system/components/error-modals';
import { tx } from '@/localization';
import { EditDriversLicenseForm } from './EditDriversLicenseForm';
import { EditDLFormTestIDs, styles, testIds } from './styles';
import { useDriversLicenseForm } from './useDriversLicenseForm';

/** Where members change the driver's licence of their profile. */
export function EditDriversLicenseScreen() {
  // The result is handed down, since a second call in the child would hold a state of its own. One
  // fault is enough to disable saving; a press on the disabled button then calls showErrors, so
  // the member is not left without an answer.
  const form = useDriversLicenseForm();
  return (
    <Screen
      header={<BackHeader title={tx('profile_edit_driver_license_title')} />}
      scrollProps={{ testID: testIds.editDriversLicenseFormContainer }}
      footer={
        <Button
          label={tx('profile_edit_driver_license_save_title')}
          width="100%"
          disabled={form.faults.size > 0}
          onPress={form.onSubmit}
          onDisabledPress={form.showErrors}
          testID={EditDLFormTestIDs.submitButton}
        />
      }
      modals={
        <>
          <CallAboutErrorModal contactUs={form.contactUs} />
          <DriversLicenseScannerModal {...form.scannerModalControl} />
        </>
      }
    >
      <ScanDLButton onPress={form.scan} containerStyle={styles.scan} />
      <EditDriversLicenseForm form={form} />
    </Screen>
  );
}

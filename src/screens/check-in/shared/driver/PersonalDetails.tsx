import { tx } from '@/localization';
import { ContactFields, FormSection } from './DriverFields';
import { HomeAddressFields, type HomeAddressFieldsProps } from './HomeAddressFields';
import { NationalIdOrPassportForm } from './NationalIdOrPassportForm/NationalIdOrPassportForm';

interface PersonalDetailsProps extends HomeAddressFieldsProps {
  /** The branch wants to see an ID beside the licence. */
  nationalIdRequired: boolean;
  /** With another number the address begins anew. The rest stays as it was typed. */
  scans?: number;
}

/** Asks who drives, apart from the licence. */
export function PersonalDetails({ nationalIdRequired, scans, ...address }: PersonalDetailsProps) {
  const { driver, home } = address;
  return (
    <>
      {nationalIdRequired && (
        <NationalIdOrPassportForm
          driver={driver}
          orderedCountriesDropdownList={home.orderedCountriesDropdownList}
        />
      )}
      <FormSection title={tx('check_in_personal_info_title')} text={tx('check_in_personal_info_text')}>
        <HomeAddressFields key={scans} {...address} />
        <ContactFields driver={driver} />
      </FormSection>
    </>
  );
}

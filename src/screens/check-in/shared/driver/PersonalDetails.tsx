import { tx } from '@/localization';
import { ContactFields, FormSection } from './DriverFields';
import { HomeAddressFields, type HomeAddressFieldsProps } from './HomeAddressFields';
import { NationalIdOrPassportForm } from './NationalIdOrPassportForm/NationalIdOrPassportForm';

interface PersonalDetailsProps extends HomeAddressFieldsProps {
  /** The branch wants to see an ID beside the licence. */
  nationalIdRequired: boolean;
}

/** Asks who drives, apart from the licence. */
export function PersonalDetails({ nationalIdRequired, ...address }: PersonalDetailsProps) {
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
        <HomeAddressFields {...address} />
        <ContactFields driver={driver} />
      </FormSection>
    </>
  );
}

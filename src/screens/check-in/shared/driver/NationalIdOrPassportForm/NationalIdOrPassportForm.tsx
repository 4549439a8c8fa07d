import type { Control } from 'react-hook-form';
import { View, type StyleProp, type ViewStyle } from 'react-native';

import { Separator, Text } from '@/design-system';
import { FormDate, FormFieldDropDown, FormFieldInput } from '@/design-system/forms';
import { getStringDateFormat } from '@/foundation/dates';
import { tx } from '@/localization';
import { NationalIdOrPassportFormNames as Names, type NationalIdFields } from './constants';
import { styles } from './styles';
import { useNationalIdOrPassportForm, type NationalIdSettings } from './useNationalIdOrPassportForm';

export interface NationalIdOrPassportFormProps<Form extends NationalIdFields> extends NationalIdSettings {
  /** Of the form around it. */
  control: Control<Form>;
  /** Leads the return key on. */
  onSubmitEditingHandler: (name: keyof NationalIdFields) => () => void;
  /** Where a line parts it from its neighbours. */
  divider?: 'top' | 'bottom' | 'both';
  containerStyle?: StyleProp<ViewStyle>;
}

/** Asks for the ID that some branches want to see beside the licence. A part of the driver's form. */
export function NationalIdOrPassportForm<Form extends NationalIdFields>({
  control: controlOfHost,
  onSubmitEditingHandler,
  divider,
  containerStyle,
  ...settings
}: NationalIdOrPassportFormProps<Form>) {
  const id = useNationalIdOrPassportForm(settings);
  const { standardDateFormat, stringForDateFormat } = getStringDateFormat();
  // The fields here know only their own names, and the form around them has all of these.
  const control = controlOfHost as unknown as Control<NationalIdFields>;

  return (
    <View style={[styles.container, containerStyle]}>
      {(divider === 'top' || divider === 'both') && <Separator style={styles.divider} />}
      <Text variant="bodyLgBold" accessibilityRole="header">
        {tx('check_in_national_id_passport_field_title')}
      </Text>
      <FormFieldDropDown
        control={control}
        formName={Names.nationalPassportCountryOfOrigin}
        label={tx('check_in_country_of_origin_field_label')}
        dropDownItems={settings.orderedCountriesDropdownList}
        preselectedItem={id.defaultIssueCountryItem}
        onSelect={id.onNationalPassportCountrySelect}
        useWheel
      />
      <FormFieldInput
        control={control}
        formName={Names.nationalPassportIDType}
        label={tx('check_in_id_type_field_label')}
        customContent={tx(id.isPassport ? 'check_in_id_type_passport' : 'check_in_id_type_national_id')}
        disabled
        style={styles.readOnly}
      />
      <FormFieldInput
        control={control}
        formName={Names.nationalPassportIdNumber}
        label={tx('check_in_id_number_field_label')}
        fieldRequiredErrorMessage={tx('check_in_id_number_required_error_message')}
        validate={id.validateIdMaxChars}
        customContent={id.nationalIdDetails?.id_number}
        isChipField
        hasClearButton
        returnKeyType="next"
        onSubmitEditing={onSubmitEditingHandler(Names.nationalPassportIdNumber)}
      />
      <FormDate
        control={control}
        formName={Names.nationalPassportExpirationDate}
        label={`${tx('standard_expiration_date_required_field')} ${standardDateFormat}`}
        dateFormat={stringForDateFormat}
        validate={id.validateExpirationDate}
        preFilledDate={id.nationalIdDetails?.expiration_date}
        returnKeyType="next"
        onSubmitEditing={onSubmitEditingHandler(Names.nationalPassportExpirationDate)}
      />
      {(divider === 'bottom' || divider === 'both') && <Separator style={styles.divider} />}
    </View>
  );
}

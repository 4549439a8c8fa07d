/*
 * Edits one phone of the form as a single object of number, country and type. The form holds that
 * object, and each input merges its part into it; the only local state is the type that the wheel
 * was opened with. Turning the wheel writes to the form at once, and Done then decides whether the
 * number must go and gives focus back to the input.
 */
import { useIsFocused } from 'expo-router';
import { useRef, useState } from 'react';
import { useController, type UseFormReturn } from 'react-hook-form';
import { View } from 'react-native';

import type { Phone } from '@/client-library/records';
import { Dropdown, PhoneInput, type TextInputHandle } from '@/design-system';
import { useTextSize } from '@/design-system/theme';
import { useCountryOfPhone } from '@/hooks/useCountryOfPhone';
import { tx, type TextKey } from '@/localization';
import type { MemberDetailsFormValues } from './member-form';
import { EditMemberDetailsTestIDs, styles } from './styles';

interface PhoneFieldProps {
  form: UseFormReturn<MemberDetailsFormValues>;
  /**
   * Also the key of the test ids, with "Type" added for the button.
   */
  name: 'preferredPhone' | 'alternatePhone';
  label: string;
  onSubmitEditing: () => void;
}

/** A phone number with its dialling country on the left and its type on the right. Large text has the type below. */
export function PhoneField({ form, name, label, onSubmitEditing }: PhoneFieldProps) {
  const { field, fieldState } = useController({ control: form.control, name });
  const phone: Phone = field.value;
  // Merges into the phone of this render. Parts that change together must go in one call, as
  // number and country do below, or the second call would undo the first.
  const change = (changes: Partial<Phone>) => field.onChange({ ...phone, ...changes });
  const startCountrySelection = useCountryOfPhone(phone, country_code => change({ country_code }));

  const { isTextLarge } = useTextSize();
  const isFocused = useIsFocused();
  const input = useRef<TextInputHandle>(null);
  /** The type with which the wheel was opened, while it is open. */
  const [typeBefore, setTypeBefore] = useState<Phone['phone_type']>();
  const types = phoneTypes.map(({ value, label: key }) => ({ value, label: tx(key) }));
  // An absent or unknown type gives -1 from `findIndex`, which becomes 0, so MOBILE shows. FAX
  // gives 3.
  const typeIndex = Math.max(
    types.findIndex(({ value }) => value === phone.phone_type),
    0,
  );
  const type = types[typeIndex];

  // Built once and placed either inside the input or below it, depending on the text size.
  const typeButton = (
    <Dropdown.ShortButton
      open={typeBefore !== undefined}
      setOpen={() => {
        // While the country selector slides in, a press still reaches this page.
        if (isFocused) setTypeBefore(type?.value);
      }}
      label={type?.label}
      accessibilityLabel={label}
      dropdownContainerStyle={!isTextLarge && styles.phoneType}
      testID={EditMemberDetailsTestIDs[`${name}Type`]}
    />
  );

  return (
    <>
      <PhoneInput
        ref={element => {
          // The same element serves two owners: this component focuses it after the wheel closes,
          // and the form library gets it to focus the field itself.
          input.current = element;
          field.ref(element);
        }}
        label={label}
        value={phone.phone_number}
        countryCode={phone.country_code}
        onChangeText={(phone_number, country) =>
          change({ phone_number, country_code: country || phone.country_code })
        }
        onStartCountrySelection={startCountrySelection}
        onBlur={field.onBlur}
        error={fieldState.invalid}
        returnKeyType="next"
        blurOnSubmit={false}
        onSubmitEditing={onSubmitEditing}
        testID={EditMemberDetailsTestIDs[name]}
        rightIcon={isTextLarge ? undefined : typeButton}
      />
      {isTextLarge && <View style={styles.phoneTypeBelow}>{typeButton}</View>}
      <Dropdown.WheelPickerModal
        isVisible={typeBefore !== undefined}
        title={label}
        wheelProps={{
          selectedIndex: typeIndex,
          options: types,
          // The form has the new type before Done is pressed. Turning from HOME to WORK and back
          // therefore ends with equal types, and the number stays.
          onValueChange: phone_type => change({ phone_type }),
        }}
        onDonePress={() => {
          // Another phone has another number. Nobody is told off for that before typing it.
          if (type?.value !== typeBefore) form.setValue(name, { ...phone, phone_number: '' });
          setTypeBefore(undefined);
          input.current?.focus();
        }}
      />
    </>
  );
}

/**
 * The order counts: the first entry stands in for a type that is not found.
 */
const phoneTypes: { value: Phone['phone_type']; label: TextKey }[] = [
  { value: 'MOBILE', label: 'user_phone_type_mobile' },
  { value: 'HOME', label: 'user_phone_type_home' },
  { value: 'WORK', label: 'user_phone_type_work' },
  { value: 'FAX', label: 'user_phone_type_fax' },
  { value: 'OTHER', label: 'user_phone_type_other' },
];

/** Shared by all inputs. The two of the list are followed by an option's label. */
export const TextInputTestIds = {
  TextInput: 'TextInput',
  TextInput_Label: 'TextInput_Label',
  TextInput_HelperLabel: 'TextInput_HelperLabel',
  TextInput_HelperMessage: 'TextInput_HelperMessage',
  TextInput_ErrorContainer: 'TextInput_ErrorContainer',
  TextInput_ErrorMessage: 'TextInput_ErrorMessage',
  PasswordInput_ToggleIcon: 'PasswordInput_ToggleIcon',
  PhoneInput_ToggleIcon: 'PhoneInput_ToggleIcon',
  PhoneInput_CountryList: 'PhoneInput_CountryList',
  PhoneInput_CountryListItem: 'PhoneInput_CountryListItem',
  DropdownInput_ToggleIcon: 'DropdownInput_ToggleIcon',
  DropdownInput_ToggleLabel: 'DropdownInput_ToggleLabel',
  DropdownInput_List: 'DropdownInput_List',
  DropdownInput_ListItem: 'DropdownInput_ListItem',
  DropdownInput_ListItemLabel: 'DropdownInput_ListItemLabel',
} as const;

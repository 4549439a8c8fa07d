/*
 * Shows the rental terms with a picker for their language. The hook loads the terms and holds the
 * choice; this component shows a loader until the call has ended, then a band with the language,
 * the text in a web view and the wheel that changes it. The dropdown in the band only opens the
 * wheel, and a choice on the wheel changes selectedTerms, which feeds both the label and the text.
 */
import { View } from 'react-native';

import { Dropdown, Loader, Screen, Text } from '@/design-system';
import { addStylesToHtml } from '@/design-system/components/leave-app-modal';
import { WebView } from '@/design-system/components/web-view';
import { WebViewCssStyles } from '@/foundation/constants';
import { tx } from '@/localization';
import { style, VehicleRentalTermsTestIds } from './styles';
import { useVehicleClassRentalTerms } from './useVehicleClassRentalTerms';

/** The rental terms of a booking. */
export function VehicleClassRentalTerms() {
  // The rest object keeps the answer, the function that builds the wheel's options and the handler
  // for a choice.
  const { loading, selectedTerms, openDropDown, setOpenDropDown, ...terms } = useVehicleClassRentalTerms();
  // Before the call ends, selectedTerms holds the error text, so without this branch the page
  // would flash an error first.
  if (loading) {
    return (
      <Screen scrolls={false} hasFields={false}>
        <View style={style.loader} testID={VehicleRentalTermsTestIds.loader}>
          <Loader loaderSize="large" />
        </View>
      </Screen>
    );
  }
  // The list defaults to empty, for which termsToDropDownList still gives one option, "Error". The
  // dropdown and the Done button share setOpenDropDown, which flips the state: one tap opens the
  // wheel, Done closes it.
  const { rental_terms_and_conditions: languages = [] } = terms.termsAndConditions;
  return (
    <Screen scrolls={false} hasFields={false}>
      <View style={style.band}>
        <Text variant="bodySmBold">{tx('eu_terms_screen_language_title')}</Text>
        <Dropdown
          label={selectedTerms.locale_label}
          accessibilityLabel={tx('rental_terms_dropdown_label', '{Vehicle Rental Terms Dropdown}')}
          width="100%"
          useExternalContainer
          open={openDropDown}
          setOpen={setOpenDropDown}
          testID={VehicleRentalTermsTestIds.language}
        />
      </View>
      <View style={style.text}>
        <WebView
          html={addStylesToHtml(
            `<p>${selectedTerms.rental_terms_and_conditions_text}</p>`,
            WebViewCssStyles.rentalTermsAndConditions,
          )}
          testID={VehicleRentalTermsTestIds.text}
        />
      </View>
      <Dropdown.WheelPickerModal
        isVisible={openDropDown}
        title={tx('eu_terms_screen_language_title')}
        wheelProps={{
          selectedIndex: selectedTerms.index,
          options: terms.termsToDropDownList(languages),
          onValueChange: terms.handleOnSelectRentalTerms,
        }}
        onDonePress={setOpenDropDown}
      />
    </Screen>
  );
}

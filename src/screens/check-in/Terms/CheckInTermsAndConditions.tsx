/*
 * Draws the terms step of a check-in: a local addendum if there is one, the rental terms, and the
 * name of the owner or else of the pickup location. Texts, form state and handlers come from
 * useCheckinTermsAndConditions, and this component holds no state but a scroll ref. With
 * eSignature the terms stand on the screen and each section has a checkbox bound to the form.
 * Without it there are no checkboxes, and the terms shrink to a sentence with a link. The full
 * terms have a modal of their own, which is handed to the step.
 */
import { isValidElement, useRef } from 'react';
import { StyleSheet, useWindowDimensions, View, type ScrollView } from 'react-native';

import { Separator, Text } from '@/design-system';
import { KWebView } from '@/design-system/components/html-view';
import { TextLink } from '@/design-system/components/text-link';
import { FormCheckbox, FormErrors } from '@/design-system/forms';
import { Colors, Padding, Spacing, Strokes, textStyles } from '@/design-system/theme';
import { ModalIds } from '@/foundation/constants';
import { tx, txWithComponents } from '@/localization';
import { CheckInStep } from '../shared/CheckInStep';
import { ScrollingWebModal } from '../shared/modals/ScrollingWebModal';
import { useCheckinTermsAndConditions } from './useCheckinTermsAndConditions';

export const CheckInTermsAndConditionsTestIds = { continueCta: 'continueCta' } as const;

/** The step of a check-in with the terms of the rental, which some countries have signed here. */
export function CheckInTermsAndConditions() {
  const terms = useCheckinTermsAndConditions();
  // An empty localAddendum leaves out its whole section, so its checkbox is missing as well. The
  // form must then not insist on that tick, or the driver could not go on.
  const { eSignature, control, localAddendum } = terms;
  // The step and FormErrors must get the same ref, since FormErrors is told by it which scroll
  // view it stands in.
  const scrollRef = useRef<ScrollView>(null);

  // Both branches below use this one element, but just one of them is rendered at a time. It is
  // the placeholder value in the translated sentence and also what withLink falls back to when the
  // result holds no element.
  const fullTermsLink = (
    <TextLink
      // As large as the words around it.
      variant={eSignature ? 'bodySmLink' : 'bodyLink'}
      text={tx('check_in_rental_contract_terms_link')}
      onClick={terms.handleClickTermsLink}
    />
  );
  /** The link shows also when a text has no place for it. */
  const withLink = (text: ReturnType<typeof txWithComponents>) =>
    [text].flat().some(isValidElement) ? text : fullTermsLink;

  // The keys of errorToKeyMap are the translated error texts themselves, the same ones the
  // checkboxes receive as errorMessage. Both places have to name the same translation key: if one
  // changes alone, the lookup by text no longer finds its banner title. The owner line at the end
  // uses || and not ??, so an empty ownerName also gives way to the pickup location.
  return (
    <CheckInStep
      title={terms.navigationTitle}
      step="checkInTermsAndConditions"
      closeModalId={ModalIds.checkInCloseTermsAndConditions}
      buttons={{
        // The void drops the promise, so the button gets a handler that returns nothing and does
        // not wait for the calls behind it.
        handleOnContinuePress: () => void terms.handleOnContinuePress(),
        label: terms.acceptCtaLabel,
        analyticsAction: 'terms',
        testId: CheckInTermsAndConditionsTestIds.continueCta,
      }}
      hasFields={false}
      scrollRef={scrollRef}
      modals={
        <ScrollingWebModal
          id={terms.fullTermsModal}
          title={tx('check_in_rental_contract_terms_link')}
          content={`<p>${terms.fullTerms}</p>`}
        />
      }
    >
      <FormErrors
        formStates={terms.formState}
        parentScrollViewRef={scrollRef}
        errorToKeyMap={{
          [tx('check_in_esign_addenda_field_error')]: tx('check_in_terms_error_banner_title1'),
          [tx('check_in_esign_terms_field_error')]: tx('check_in_terms_error_banner_title2'),
        }}
      />
      <View style={styles.content}>
        <Text variant="headingXl" accessibilityRole="header">
          {tx('check_in_rental_contract_title')}
        </Text>
        {localAddendum !== '' && (
          <View style={styles.section}>
            <Text variant="headingMdBold" accessibilityRole="header">
              {tx(
                eSignature
                  ? 'check_in_rental_contract_esign_local_addendum_title'
                  : 'check_in_rental_contract_local_addendum_titl',
              )}
            </Text>
            <ServerText html={localAddendum} />
            {eSignature && (
              <FormCheckbox
                control={control}
                formName="localAddendum"
                label={tx('check_in_rental_contract_esign_addenda')}
                errorMessage={tx('check_in_esign_addenda_field_error')}
                onPress={() => terms.trackTick('localAddendum')}
              />
            )}
            <Separator style={styles.divider} />
          </View>
        )}
        <View style={styles.section}>
          <Text variant="headingMdBold" accessibilityRole="header">
            {tx(
              eSignature
                ? 'check_in_rental_contract_esign_terms_title'
                : 'check_in_rental_contract_terms_title',
            )}
          </Text>
          {eSignature ? (
            <>
              <ServerText html={terms.CISATerms} />
              <FormCheckbox
                control={control}
                formName="termsAndConditions"
                label={
                  <Text variant="bodySm">
                    {withLink(
                      txWithComponents('check_in_rental_contract_esign_terms', null, {
                        terms: fullTermsLink,
                      }),
                    )}
                  </Text>
                }
                errorMessage={tx('check_in_esign_terms_field_error')}
                onPress={() => terms.trackTick('termsAndConditions')}
              />
            </>
          ) : (
            <Text>
              {withLink(
                txWithComponents('check_in_rental_contract_terms_text', null, {
                  termsConditions: fullTermsLink,
                }),
              )}
            </Text>
          )}
        </View>
        <Text>
          {tx('check_in_rental_contract_owning_entity_label')} {terms.ownerName || terms.pickupLocationName}
        </Text>
      </View>
    </CheckInStep>
  );
}

/**
 * Shows HTML that comes as a string, in the body style of the design system. It is used for the
 * addendum and for the signed terms.
 */
function ServerText({ html }: { html: string }) {
  // The hook renders again when the window changes, so the text follows a rotation of the device.
  const { width } = useWindowDimensions();
  // The renderer needs its width as a number, so the padding on both sides is taken off the
  // window. With a window of 400 and a padding of 16 that would leave 368. The object for
  // tagsStyles lives outside the component and stays the same between renders, where an inline one
  // would look like a changed prop each time.
  return (
    <KWebView
      source={{ html }}
      contentWidth={width - 2 * Padding.xxSmall}
      baseStyle={textStyles.body}
      tagsStyles={paragraphs}
    />
  );
}

/** As far from each other as from the title above them. */
const paragraphs = { p: { marginVertical: Spacing.nano } };

/**
 * The padding of content is the same Padding.xxSmall that ServerText subtracts twice. Changed in
 * one place alone, it would make the HTML wider or narrower than its column.
 */
const styles = StyleSheet.create({
  content: { gap: Spacing.xxSmall, padding: Padding.xxSmall },
  section: { gap: Spacing.nano },
  divider: { marginTop: Spacing.nano, height: Strokes.hairline, backgroundColor: Colors.secondary5 },
});

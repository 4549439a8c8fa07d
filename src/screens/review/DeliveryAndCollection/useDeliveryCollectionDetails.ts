/*
 * Holds the state of the delivery and collection screen until it is saved. Ticks, site ids and the
 * wish for one address are React state, while typed values live in the form; all of them start
 * from what the store has. On each render, the account's offer and this state are joined into
 * `choices`, from which the required fields, the validity and the stored entries are derived.
 * Nothing reaches the store before save, which writes both sides and then goes back.
 */
import { useState } from 'react';
import { useForm, useWatch } from 'react-hook-form';

import { AnalyticsAction, trackActionForAdobe } from '@/analytics';
import { isNonEmptyObject } from '@/client-library/utils/records';
import { useFormReturnKeyHandler } from '@/design-system/forms';
import { useNavigateBackOnce } from '@/navigation/useNavigateBackOnce';
import { selectDeliveryCollectionInfo, selectSelectedRegionCode } from '@/state/selectors/app-ui';
import {
  selectDeliveryCollectionSession,
  selectPickupLocationRegion,
  selectReturnLocationRegion,
} from '@/state/selectors/reservation-session';
import { setCollection, setDelivery, setIsCollectionSameAsDelivery } from '@/state/slices/booking';
import { useAppSelector } from '@/state/use-app-selector';
import {
  blankStop,
  canBeSame,
  entryOf,
  findMissing,
  findSiteId,
  isWanted,
  startStop,
  verifyDeliveryCollectionData,
  type LogisticsForm,
  type LogisticsSide,
} from './logistics-form';

export function useDeliveryCollectionDetails() {
  const offer = useAppSelector(selectDeliveryCollectionSession);
  const pickupCountry = useAppSelector(selectPickupLocationRegion);
  const returnCountry = useAppSelector(selectReturnLocationRegion);
  const stored = useAppSelector(selectDeliveryCollectionInfo);
  const phoneCountry = useAppSelector(selectSelectedRegionCode);
  const navigateBack = useNavigateBackOnce();

  // Read from the store only on the first render: a side with a stored entry starts ticked.
  const [checked, setChecked] = useState({
    delivery: isNonEmptyObject(stored.delivery),
    collection: isNonEmptyObject(stored.collection),
  });
  // The site isn't a form field, so it is kept here, and isValid checks it apart from the typed
  // values.
  const [siteIds, setSiteIds] = useState({
    delivery: findSiteId(stored.delivery, offer.deliveryDetails),
    collection: findSiteId(stored.collection, offer.collectionDetails),
  });
  // As long as nothing was stored, one address for both is assumed.
  const [isSameAsDelivery, setIsSameAsDelivery] = useState(stored.isCollectionSameAsDelivery ?? true);

  const choices = {
    delivery: {
      isAllowed: offer.deliveryAllowed,
      isChecked: checked.delivery,
      details: offer.deliveryDetails,
      siteId: siteIds.delivery,
    },
    collection: {
      isAllowed: offer.collectionAllowed,
      isChecked: checked.collection,
      details: offer.collectionDetails,
      siteId: siteIds.collection,
    },
  };
  const hasSameOption = canBeSame(choices);
  // The tick outlives the option. If the delivery is unticked, isSame turns false and the
  // collection shows its own form; ticking the delivery again brings the shared address back.
  const isSame = hasSameOption && isSameAsDelivery;

  const { control, handleSubmit, setFocus, setValue, trigger } = useForm<LogisticsForm>({
    mode: 'all',
    defaultValues: {
      delivery: startStop(stored.delivery, pickupCountry, phoneCountry),
      collection: startStop(stored.collection, returnCountry, phoneCountry),
    },
    // What is required depends on the ticks and the sites, so the whole form is checked at once.
    // The form takes any entry in `errors` as a failure, and its values are then left empty.
    resolver: form => {
      const errors = findMissing(form, choices, isSame);
      return isNonEmptyObject(errors) ? { values: {}, errors } : { values: form, errors: {} };
    },
  });
  // A copy: the form changes its record in place.
  const values = useWatch({ control, compute: (all: LogisticsForm) => ({ ...all }) });
  const { onSubmitEditingHandler } = useFormReturnKeyHandler<LogisticsForm>({
    control,
    setFocus,
    orderedFormNames: [...fieldsOf('delivery'), ...fieldsOf('collection')],
  });

  // Runs only after the resolver has found no errors, so each required field of a wanted side is
  // filled.
  const save = (form: LogisticsForm): void => {
    trackActionForAdobe({
      action: AnalyticsAction.deliveryCollectionSave,
      params: {
        isDeliveryChecked: isWanted(choices.delivery),
        isCollectionChecked: isWanted(choices.collection),
      },
    });
    // For an unwanted side entryOf gives undefined, which replaces whatever was stored for it.
    setDelivery(entryOf(choices.delivery, form.delivery));
    // With one address for both, the collection receives the very stop that the delivery got,
    // phone and comments included.
    setCollection(entryOf(choices.collection, isSame ? form.delivery : form.collection));
    // Without a collection the answer has no meaning; undefined makes the next visit start from
    // the default of one address.
    setIsCollectionSameAsDelivery(isWanted(choices.collection) ? isSame : undefined);
    navigateBack();
  };

  return {
    control,
    onSubmitEditingHandler,
    choices,
    isValid:
      !isNonEmptyObject(findMissing(values, choices, isSame)) &&
      Object.values(choices).every(verifyDeliveryCollectionData),
    // Changes only the tick; the site id and the typed values of that side are left alone.
    toggleSide: (side: LogisticsSide) => setChecked({ ...checked, [side]: !checked[side] }),
    selectSite: (side: LogisticsSide, siteId: string) => setSiteIds({ ...siteIds, [side]: siteId }),

    hasSameOption,
    isSame,
    // Only the step away from the shared address blanks the collection. On the step back, what was
    // typed stays in the form but is neither required nor saved while isSame holds.
    toggleSameAsDelivery: () => {
      // Whoever wants another address begins it anew.
      if (isSameAsDelivery) setValue('collection', blankStop(returnCountry, phoneCountry));
      setIsSameAsDelivery(!isSameAsDelivery);
      void trigger();
    },

    handleSave: () => void handleSubmit(save)(),
    // Submits with an empty callback: the form runs its check and records the errors, and nothing
    // is saved even if there are none.
    showErrors: () => void handleSubmit(() => {})(),
  };
}

/**
 * Listed in the order in which AddressFormSection shows them. The type parameter together with `as
 * const` keeps each name a literal path, such as 'delivery.address.city', where plain strings
 * wouldn't fit the form's typed names.
 */
const fieldsOf = <Side extends LogisticsSide>(side: Side) =>
  [
    `${side}.address.street_addresses.0`,
    `${side}.address.street_addresses.1`,
    `${side}.address.city`,
    `${side}.address.postal`,
    `${side}.phone.phone_number`,
    `${side}.comments`,
  ] as const;

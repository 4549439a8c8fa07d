/*
 * Runs the form in which members change their details: it fills the fields once from the profile,
 * judges them by the rules of member-form and hands valid values to useSaveMemberDetails. A
 * country being turned on the wheel lives outside the form until it is confirmed, so what is
 * displayed derives from a moved copy of the values. Loaded region lists feed both the rules and
 * the region field. A scanned licence fills fields at once and is kept, if it has a number, to be
 * sent with the next save.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { useForm, useWatch } from 'react-hook-form';

import { AnalyticsAction, trackActionForAdobe } from '@/analytics';
import { useLicenceScanner } from '@/components/LicenceScanner';
import { useFormReturnKeyHandler } from '@/design-system/forms';
import type { ParsedBarCode } from '@/foundation/licence-barcode';
import { useCountries } from '@/hooks/useCountries';
import { useTryAgain } from '@/hooks/useTryAgain';
import { tx } from '@/localization';
import { getCountryStatesOrProvinces } from '@/services/calls/content';
import { hideModal } from '@/state/app-slices';
import { selectLoadedStatesOrProvinces } from '@/state/selectors/content';
import { selectContactInformation } from '@/state/selectors/profile-session';
import { selectUserRegion } from '@/state/selectors/user-locale';
import { useAppSelector } from '@/state/use-app-selector';
import {
  asksForPostalCode,
  asksForRegion,
  detailsOnFile,
  fillFrom,
  findFaults,
  hasRegions,
  moveTo,
  regionOf,
  regionsOf,
  startValues,
  type MemberDetailsFormValues,
} from './member-form';
import { useSaveMemberDetails } from './useSaveMemberDetails';

export function useEditMemberDetails() {
  const contact = useAppSelector(selectContactInformation);
  const userRegion = useAppSelector(selectUserRegion);
  const countries = useCountries();

  // What the profile becomes meanwhile doesn't reach the fields.
  const [onFile] = useState(() => startValues(contact, userRegion));
  // Lists are stored by country code, and a country without a loaded list gives undefined. The
  // rules receive that undefined as it is, while the region field works with an empty list
  // instead.
  const loadedRegions = useAppSelector(selectLoadedStatesOrProvinces);
  const regionsIn = (countryCode: string) => loadedRegions[countryCode]?.region_lists;
  // Reads the countries and region lists of the current render, so the verdict can change when one
  // of them arrives, without a touch on any field.
  const faultsOf = (form: MemberDetailsFormValues) =>
    findFaults(form, countries, onFile.email, regionsIn(form.countryCode));
  const form = useForm<MemberDetailsFormValues>({
    mode: 'all',
    defaultValues: onFile,
    // React Hook Form takes an empty errors record for success and wants empty values beside
    // errors. A fault { city: key } becomes { city: { type: 'rule', message: tx(key) } }. A name
    // listed without a fault text still makes the form invalid, only without a message.
    resolver: values => {
      const faults = Object.entries(faultsOf(values));
      if (faults.length === 0) return { values, errors: {} };
      const errors = faults.map(([name, fault]) => [name, { type: 'rule', message: fault && tx(fault) }]);
      return { values: {}, errors: Object.fromEntries(errors) };
    },
  });
  const { control, trigger, getValues, setValues } = form;
  // A copy: the form changes its record in place, and would take that for the one it has told already.
  const values = useWatch({ control, compute: (all: MemberDetailsFormValues) => ({ ...all }) });

  // An effect event may read the form and the details on file without being a dependency, so the
  // effect below runs on mounting and not after each render.
  const askForEmail = useEffectEvent(() => {
    if (onFile.refusedEmail) void trigger('email', { shouldFocus: true });
  });
  useEffect(() => askForEmail(), []);

  /** The country under the wheel, while that is open. The fields below follow it at once. */
  const [turnedTo, setTurnedTo] = useState<string>();
  // With the wheel open this is a copy moved to the country under it. The form keeps its own
  // country until the choice is done.
  const shown = turnedTo === undefined ? values : moveTo(turnedTo, values);
  const regionList = regionsIn(shown.countryCode) ?? [];
  const region = regionOf(shown, regionList);

  // A press on the empty field tries again, so nobody is bothered with a failure before.
  useTryAgain(values.countryCode, getCountryStatesOrProvinces, { isQuiet: true });

  const [scannedLicence, setScannedLicence] = useState<ParsedBarCode>();
  // Filling starts from the values at the moment of the scan, not those of the last render. The
  // errors are cleared after the new values are in. A licence without a number still fills the
  // fields, but is not kept for sending.
  const { scan, scannerModalControl } = useLicenceScanner(licence => {
    const filled = fillFrom(licence, getValues(), countries);
    setValues(filled);
    // They were about what stood there before.
    form.clearErrors(['streetAddress1', 'city', 'zipCode', 'countryCode']);
    if (licence.licenseNumber) setScannedLicence(licence);
  });

  // The details on file are worked out on each render, yet the hook keeps only those of the first
  // as its starting point. The region is the one on display.
  const { save, load } = useSaveMemberDetails({
    onFile: detailsOnFile(contact, onFile),
    countries,
    region,
    scannedLicence,
    // The refusal becomes a value of the form, so the rules can judge the email by it whenever
    // they run again.
    refuseEmail: refusedEmail => setValues({ refusedEmail }),
  });

  const hasRegion = asksForRegion(shown);
  const regions = regionsOf(region, regionList);
  // An empty list alone does not hide the field: hasRegions can still call for it, and a press can
  // then load the list.
  const isRegionShown =
    hasRegion &&
    (regions.length > 0 || hasRegions(shown.countryCode, countries, regionsIn(shown.countryCode)));
  // The return key walks these fields in order. The postal code joins the chain only where a
  // region is asked for but its field is not shown; otherwise the chain ends at the city.
  const { onSubmitEditingHandler } = useFormReturnKeyHandler<MemberDetailsFormValues>({
    control,
    setFocus: form.setFocus,
    orderedFormNames: [
      'email',
      'preferredPhone',
      'alternatePhone',
      'streetAddress1',
      'streetAddress2',
      'city',
      ...(hasRegion && !isRegionShown ? (['zipCode'] as const) : []),
    ],
  });

  return {
    form,
    control,
    onSubmitEditingHandler,
    shouldUpdateEmail: contact.shouldUpdateEmail,
    // Reads the switch as it stands before the press: if it is on, the press is an opt-out. It
    // therefore has to be called before the value changes.
    trackOptIn: () =>
      trackActionForAdobe({
        action: getValues('receivePromotionalEmails')
          ? AnalyticsAction.editMemberDetailsOptOut
          : AnalyticsAction.editMemberDetailsOptIn,
      }),

    countries,
    countryCode: shown.countryCode,
    onCountryTurned: setTurnedTo,
    // Clearing the state does not touch the constant of this render, so the chosen country can
    // still be read afterwards. If the wheel was never turned, the form stays as it is.
    handleCountrySelectionDone: () => {
      setTurnedTo(undefined);
      if (turnedTo === undefined) return;
      setValues(moveTo(turnedTo, getValues()));
    },

    hasRegion,
    isRegionShown,
    regions,
    region,
    /** Told once people have tried to save. */
    regionError:
      form.formState.errors.region && 'region' in faultsOf(values)
        ? tx('check_in_state_is_required_error_message')
        : undefined,
    askForRegions: () => load(() => getCountryStatesOrProvinces(shown.countryCode)),
    // A code that is not among the regions leaves the region undefined.
    onRegionTurned: (code: string) => setValues({ region: regions.find(entry => entry.code === code) }),

    shouldShowPostalCode: asksForPostalCode(shown, countries),
    isInUS: shown.countryCode === 'US',

    onScanButtonPressed: () => {
      trackActionForAdobe({ action: AnalyticsAction.editMemberDetailsScanDl });
      void scan();
    },
    scannerModalControl,

    isValid: Object.keys(faultsOf(values)).length === 0,
    // The values reach save only if the resolver finds no fault in them.
    onSubmit: () => void form.handleSubmit(save)(),
    // Without a name all fields are checked, and the focus goes to one that has an error.
    showErrors: () => void trigger(undefined, { shouldFocus: true }),

    // By now the refusal is stored in the form, so checking the email again can bring up its
    // message once the modal is closed.
    returnToEmail: () => {
      hideModal();
      void trigger('email', { shouldFocus: true });
    },
  };
}

/*
 * Keeps the state of the driver's licence form and hands out its values and handlers. The form
 * holds the issuer as a choice by code; each draw reads that choice against the countries and the
 * loaded states, and faults, options and missing states follow from the reading. A country on the
 * open wheel stays outside the form until Done writes it there. Saving sends the licence first and
 * then the address, if a scan brought one with a city.
 */
import { useState } from 'react';
import { useForm, useWatch } from 'react-hook-form';
import { Keyboard } from 'react-native';

import type { Country } from '@/client-library/records';
import { useLicenceScanner } from '@/components/LicenceScanner';
import { ModalIds } from '@/foundation/constants';
import { ErrorDisplayType } from '@/foundation/constants/error-codes';
import { useCallUnderLoader } from '@/hooks/useCallUnderLoader';
import { useCountries } from '@/hooks/useCountries';
import { useTryAgain } from '@/hooks/useTryAgain';
import { navigateBack } from '@/navigation';
import { getCountryStatesOrProvinces } from '@/services/calls/content';
import { updateDriverInfo, updateDriverLicenseInfo } from '@/services/calls/profile';
import { isApiError } from '@/services/errors';
import { showModal } from '@/state/app-slices';
import { selectContactUs, selectLoadedStatesOrProvinces } from '@/state/selectors/content';
import { selectContactInformation } from '@/state/selectors/profile-session';
import { useAppSelector } from '@/state/use-app-selector';
import {
  fillFrom,
  findFaults,
  isComplete,
  startValues,
  toAddressUpdate,
  toLicenseUpdate,
  type DateName,
  type DriversLicenseFormValues,
} from './licence-form';
import { chooseAuthority, chooseCountry, readIssuer } from './licence-issuer';

export function useDriversLicenseForm() {
  const contact = useAppSelector(selectContactInformation);
  const contactUs = useAppSelector(selectContactUs);
  const countries = useCountries();
  const knownStates = useAppSelector(selectLoadedStatesOrProvinces);

  /** The country under the wheel, while that is open. The fields follow it at once. */
  const [turnedTo, setTurnedTo] = useState<Country>();
  // The turned country is laid over the choice in the form without changing it. With Texas in the
  // form, a turn to Canada shows its first province, and a turn back to the US shows Texas again.
  const issuerOf = ({ issuer }: DriversLicenseFormValues) =>
    readIssuer(turnedTo ? chooseCountry(issuer, turnedTo) : issuer, countries, knownStates);

  // What the profile becomes meanwhile doesn't reach the fields.
  const [onFile] = useState(() => startValues(contact));
  const faultsOf = (form: DriversLicenseFormValues) => findFaults(form, issuerOf(form), onFile.licenseNumber);
  const { control, getValues, setValues, trigger, handleSubmit } = useForm<DriversLicenseFormValues>({
    mode: 'all',
    defaultValues: onFile,
    // Faults become errors under the names of their fields. `handleSubmit` calls `save` only when
    // there are none, and `faults` below comes from the same rules, so both agree.
    resolver: values => {
      const faults = Array.from(faultsOf(values), name => [name, { type: 'rule' }]);
      return faults.length > 0 ? { values: {}, errors: Object.fromEntries(faults) } : { values, errors: {} };
    },
  });
  // A copy: the form changes its own record in place, and nothing here would be drawn again.
  const values = useWatch({ control, compute: (all: DriversLicenseFormValues) => ({ ...all }) });
  const issuer = issuerOf(values);

  const { missingStates } = issuer;
  // A press on the empty field tries again, so nobody is bothered with a failure before.
  useTryAgain(missingStates, getCountryStatesOrProvinces, {
    isQuiet: true,
  });

  const [openWheel, setOpenWheel] = useState<'country' | 'authority'>();
  const open = (wheel: typeof openWheel) => {
    Keyboard.dismiss();
    setOpenWheel(wheel);
  };

  const underLoader = useCallUnderLoader();

  // The form is read when the scan arrives, since `fillFrom` needs the present issuer: a scan
  // without a state keeps the chosen one if the country is the same.
  const { scan, scannerModalControl } = useLicenceScanner(licence =>
    setValues(fillFrom(licence, getValues())),
  );

  const save = (form: DriversLicenseFormValues) =>
    underLoader(
      async () => {
        // The address waits for the licence: if this call fails, no address is sent. If the
        // address fails, the licence has already gone out.
        await updateDriverLicenseInfo(toLicenseUpdate(form, issuer));
        const address = toAddressUpdate(form, countries, knownStates);
        if (address) await updateDriverInfo(address);
        return navigateBack;
      },
      {
        log: 'Error updating drivers license',
        onFailure: (failure, tell) => {
          // Only an API error marked for a call opens the support dialog with its own message. Any
          // other failure goes to `tell`.
          if (!isApiError(failure) || failure.display_as !== ErrorDisplayType.CALL_US) return tell(failure);
          showModal(ModalIds.callSupport, failure.message);
        },
      },
    );

  return {
    control,
    issuer,
    faults: faultsOf(values),
    onSubmit: () => void handleSubmit(save)(),
    showErrors: () => void trigger(),
    contactUs,
    scan,
    scannerModalControl,

    countries,
    openWheel,
    onPressCountryOpen: () => open('country'),
    onCountrySelected: setTurnedTo,
    onPressDoneCountry: () => {
      // Done without a turn leaves the form alone. The turned country is cleared afterwards, or it
      // would go on covering what the form holds.
      if (turnedTo) setValues({ issuer: chooseCountry(getValues('issuer'), turnedTo) });
      setTurnedTo(undefined);
      setOpenWheel(undefined);
    },

    onPressAuthorityOpen: () => {
      if (!missingStates) return open('authority');
      // They did not come by themselves, so people wait for them now, and hear when they can't be had.
      void underLoader(
        async () => {
          await getCountryStatesOrProvinces(missingStates);
          return () => open('authority');
        },
        { mayLeave: true },
      );
    },
    // The choice goes into the form with each turn, so Done has only to close this wheel. A row
    // outside the options is ignored.
    handleSetIssuingAuthorityValue: (index: number) => {
      const option = issuer.authorityOptions[index];
      if (option) setValues({ issuer: chooseAuthority(getValues('issuer'), option) });
    },
    onPressDoneAuthority: () => setOpenWheel(undefined),

    /** Nobody edits a hidden or old date digit by digit: its first touch empties it. */
    startDate: (name: DateName) => {
      const { typedDates, [name]: given } = getValues();
      if (typedDates.includes(name)) return;
      // The name in `typedDates` also changes the check: from now on the date itself must be
      // valid, where before only a missing mandatory one was refused. It also keeps a second touch
      // from emptying what was typed.
      setValues({ [name]: { dd: '', mm: '', yyyy: '' }, typedDates: [...typedDates, name] });
      // `given` is the date from before it was emptied. Only if that was incomplete is the field
      // checked right away.
      if (!isComplete(given)) void trigger(name);
    },
  };
}

export type DriversLicenseForm = ReturnType<typeof useDriversLicenseForm>;

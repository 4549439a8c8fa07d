/*
 * Puts the page of one branch together from what useLocationDetails returns. The body waits for
 * the details of the branch, while header and modals are there from the start and the footer
 * depends on its own label. The map and the section with driving directions share one handler,
 * openMapOfBranch. The two modals are mounted along with the page, each under its own id.
 */
import { BackHeader } from '@/components/BackHeader';
import { Button, Screen } from '@/design-system';
import { ModalIds } from '@/foundation/constants';
import { tx } from '@/localization';
import { locationDetailsTestIds } from '@/state/constants/screen-test-ids';
import { AfterHoursModal } from '../AfterHoursModal/AfterHoursModal';
import { LocationIndicator } from '../LocationIndicator/LocationIndicator';
import { OffBrandModal } from '../OffBrandModal/OffBrandModal';
import { LocationDetailsSection } from './LocationDetailsSection';
import { LocationHours } from './LocationHours';
import { MapView } from './MapView';
import { NeedPickUp } from './NeedPickUp';
import { PolicyDetails } from './PolicyDetails';
import { useLocationDetails } from './useLocationDetails';

/** One branch. People who look for one can take it for their booking. */
export function LocationDetails() {
  // Taken out on its own because the whole body hangs on it: after the one check below, its parts
  // can be passed on without further ones.
  const { locationDetails, ...details } = useLocationDetails();
  // Without selectLocationLabel the footer has no button, and the page only informs; with it,
  // shouldDisableSelectLocationCta can still bar the press. Until the branch is known the modal
  // about returns gets an empty name. The location indicator and the pickup section each have a
  // condition of their own, so they can be absent even when the branch is shown.
  return (
    <Screen
      hasFields={false}
      header={<BackHeader title={tx('location_details_title')} />}
      footer={
        details.selectLocationLabel && (
          <Button
            label={details.selectLocationLabel}
            width="100%"
            disabled={details.shouldDisableSelectLocationCta}
            onPress={details.handleCTA}
          />
        )
      }
      modals={
        <>
          <OffBrandModal modalId={ModalIds.locationDetailsOffBrand} brandType={details.selectedBrand} />
          <AfterHoursModal location={locationDetails?.name ?? ''} />
        </>
      }
    >
      {locationDetails && (
        <>
          <MapView
            handleOnMapPress={details.openMapOfBranch}
            mapIconName={details.mapIconName}
            staticMapUrl={details.staticMapUrl}
            locationDetails={locationDetails}
            isClosedAtPickup={details.isClosedAtPickup}
            isClosedAtReturn={details.isClosedAtReturn}
          />
          {details.spatialLocation && (
            <LocationIndicator location={details.spatialLocation} shouldShowAsDisclaimer />
          )}
          <LocationDetailsSection
            locationDetails={locationDetails}
            getDrivingDirections={details.openMapOfBranch}
            testId={locationDetailsTestIds.locationDetailsSection}
          />
          <LocationHours locationHours={locationDetails.hours} />
          {details.shouldShowNeedPickup && (
            <NeedPickUp testId={locationDetailsTestIds.locationDetailsNeedPickUp} />
          )}
          <PolicyDetails policies={locationDetails.policies} locationId={locationDetails.id} />
        </>
      )}
    </Screen>
  );
}

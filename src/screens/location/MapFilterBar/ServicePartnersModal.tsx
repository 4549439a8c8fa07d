/*
 * Shows a fixed notice with two partner rows, each a logo beside a localized name. It takes no
 * props: the modal goes by its id, and the closing cross and the OK button share one `close`.
 */
import { StyleSheet, View } from 'react-native';

import { Icon, Modal, Text, type IconName } from '@/design-system';
import { IconSize, Spacing } from '@/design-system/theme';
import { ModalIds } from '@/foundation/constants';
import { tx } from '@/localization';
import { hideModal } from '@/state/app-slices';

const servicePartnersModalTestIds = {
  close: 'servicePartnersModalClose',
  zorvi: 'servicePartnersModalZorvi',
  pellmark: 'servicePartnersModalPellmark',
  okCta: 'servicePartnersModalOkCta',
} as const;

/**
 * Must name the same id as `Modal.Root` below, or a press would leave this modal open.
 */
const close = () => hideModal(ModalIds.servicePartners);

/** Tells that only partners have branches here. Shows as `servicePartners`. */
export const ServicePartnersModal = () => (
  <Modal.Root id={ModalIds.servicePartners}>
    <Modal.Close onPress={close} testID={servicePartnersModalTestIds.close} />
    <Modal.Title closeIcon title={tx('info_modal_velmora_title')} />
    <Modal.Description title={tx('info_modal_velmora_details')} />
    <Partner
      logo="zorviColoredLogo"
      name={tx('location_brand_zorvi')}
      testID={servicePartnersModalTestIds.zorvi}
    />
    <Partner
      logo="pellmarkColoredLogo"
      name={tx('location_brand_pellmark')}
      testID={servicePartnersModalTestIds.pellmark}
    />
    <Modal.Button label={tx('standard_ok_text')} onPress={close} testID={servicePartnersModalTestIds.okCta} />
  </Modal.Root>
);

/**
 * Expects a name that is already translated, and puts the test id on the whole row.
 */
const Partner = ({ logo, name, testID }: { logo: IconName; name: string; testID: string }) => (
  <View style={styles.partner} testID={testID}>
    <Icon name={logo} size={IconSize.large} />
    <Text flexStyle={styles.name}>{name}</Text>
  </View>
);

/**
 * `flex: 1` gives the name the width left beside the logo, so a long one wraps instead of running
 * past the edge.
 */
const styles = StyleSheet.create({
  partner: { flexDirection: 'row', alignItems: 'center', gap: Spacing.nano, marginBottom: Spacing.xxSmall },
  name: { flex: 1 },
});

/*
 * Shows name, member number and account as plain text, read from the store through two selectors.
 * Each goes through the same row, which adds a help button when it is given a modal id. A press on
 * that button opens the modal; nothing here writes to the profile.
 */
import { View } from 'react-native';

import { IconButton, Text } from '@/design-system';
import { Colors, IconSize } from '@/design-system/theme';
import { ModalIds, type ModalId } from '@/foundation/constants';
import { tx } from '@/localization';
import { showModal } from '@/state/app-slices';
import { selectContactInformation, selectContractInformation } from '@/state/selectors/profile-session';
import { useAppSelector } from '@/state/use-app-selector';
import { EditMemberDetailsTestIDs, styles } from './styles';

/** What a member can read here, but change only by phone. */
export function MemberFacts() {
  // Either name may be absent. The fallback to an empty string keeps the word "undefined" off the
  // page.
  const { firstName, lastName, loyaltyNumber } = useAppSelector(selectContactInformation);
  // An empty name counts as no account: the row then shows the replacement text and has no help
  // button.
  const { contractName } = useAppSelector(selectContractInformation);
  return (
    <>
      <Fact
        title={tx('profile_edit_name_title')}
        value={`${firstName ?? ''} ${lastName ?? ''}`}
        help={ModalIds.updateMemberNameModal}
        helpTestID={EditMemberDetailsTestIDs.nameHelp}
      />
      <Fact
        title={tx('profile_edit_member_id_title')}
        value={loyaltyNumber}
        help={ModalIds.updateMemberNumberModal}
        helpTestID={EditMemberDetailsTestIDs.memberNumberHelp}
      />
      <Fact
        title={tx('profile_edit_account_title')}
        value={contractName || tx('profile_edit_account_no_account_title')}
        help={contractName ? ModalIds.updateMemberAccountModal : undefined}
        helpTestID={EditMemberDetailsTestIDs.accountHelp}
      />
    </>
  );
}

interface FactProps {
  title: string;
  value: string;
  /** The modal that says how to have it changed. */
  help?: ModalId;
  /**
   * Required even for a row without `help`, where it goes unused.
   */
  helpTestID: string;
}

/**
 * Title and value form one accessible element, while the button stays outside it and so remains an
 * element of its own for a screen reader.
 */
function Fact({ title, value, help, helpTestID }: FactProps) {
  return (
    <View style={styles.fact}>
      <View accessible style={styles.factTexts}>
        <Text variant="allCaps" color={Colors.secondary7} flexStyle={styles.caption}>
          {title}
        </Text>
        <Text>{value}</Text>
      </View>
      {help && (
        <IconButton
          name="help"
          size={IconSize.large}
          color={Colors.primary1}
          buttonAccessibilityLabel={`${title}: ${tx('profile_edit_member_info_non_editable_title')}`}
          onPress={() => showModal(help)}
          testID={helpTestID}
        />
      )}
    </View>
  );
}

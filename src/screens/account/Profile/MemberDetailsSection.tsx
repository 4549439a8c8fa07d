/*
 * Shows the member's personal details as a column of cells, from name to loyalty card. Masking and
 * the choice of phones are left to useMemberDetailsSection, and this component decides which rows
 * appear. The section's edit action covers the details, while the card row has a press handler of
 * its own.
 */
import { TouchableOpacity } from 'react-native';

import { ReservationSection } from '@/design-system/components/sections';
import { tx } from '@/localization';
import { ProfileInfoCell } from './ProfileInfoCell';
import { MemberDetailsSectionTestIds, styles } from './styles';
import { useMemberDetailsSection } from './useMemberDetailsSection';

export function MemberDetailsSection() {
  const member = useMemberDetailsSection();
  // When a new e-mail address is due, the request replaces the masked address and takes the error
  // colour. The second phone is tested before its text is built, because a template string would
  // turn a missing value into the word "undefined". The first phone has no such test and relies on
  // the hook for strings. The card's cell shows a chevron, which stops it from being an accessible
  // element itself and leaves that to the touchable around it.
  return (
    <ReservationSection
      title={tx('profile_member_header')}
      editable
      onPress={member.onPressEditMemberDetails}
      editBtnTestId={MemberDetailsSectionTestIds.edit}
      containerStyle={styles.section}
      testID={MemberDetailsSectionTestIds.section}
    >
      <ProfileInfoCell
        title={tx('profile_name_header')}
        subText1={[member.firstName, member.lastName].join(' ')}
      />
      <ProfileInfoCell title={tx('profile_member_id_header')} subText1={member.loyaltyNumber} />
      {!!member.contractName && (
        <ProfileInfoCell
          title={tx('profile_edit_account_title')}
          subText1={`${member.contractName} ${member.maskedContractNumber}`}
        />
      )}
      <ProfileInfoCell
        title={tx('profile_email_header')}
        subText1={member.shouldUpdateEmail ? tx('profile_unique_email_required') : member.maskedEmail}
        hasError={member.shouldUpdateEmail}
      />
      <ProfileInfoCell title={tx('profile_address_header')} subText1={member.maskedAddress} />
      <ProfileInfoCell
        title={tx('profile_phone_header')}
        subText1={`${member.primaryPhone} ${member.primaryPhoneType}`}
        subText2={member.secondaryPhone && `${member.secondaryPhone} ${member.secondaryPhoneType}`}
      />
      <TouchableOpacity
        accessibilityRole="button"
        onPress={member.onPressKovaraCard}
        testID={MemberDetailsSectionTestIds.card}
      >
        <ProfileInfoCell
          title={tx('profile_loyalty_card_title')}
          subText1={tx('profile_loyalty_card_view_card')}
          showIcon
        />
      </TouchableOpacity>
    </ReservationSection>
  );
}

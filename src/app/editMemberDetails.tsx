export { EditMemberDetailsScreen as default } from '@/screens/account/EditMemberDetails/EditMemberDetails';

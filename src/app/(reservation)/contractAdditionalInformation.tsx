export { ContractAdditionalInformation as default } from '@/screens/booking/ContractAdditionalInformation/ContractAdditionalInformation';

export { formatExpireDate, maskCreditCardLabel, maskCreditCardNumber } from './card-texts';
export { CardDetails } from './CardDetails';
export { InputButton } from './InputButton';
export { Nickname } from './Nickname';
export { PaymentMethodContainer, PaymentMethodContainerTestIDs } from './PaymentMethodContainer';
export { PreferredPaymentTag, PreferredPaymentTagTestIDs } from './PreferredPaymentTag';
export { useNickname } from './useNickname';
export { tellCardFailure, tellOnlyWhoWaits } from './failures';

export { formatExpireDate, maskCreditCardLabel, maskCreditCardNumber } from './card-texts';
export { CardDetails } from './CardDetails';
export { ExpirePaymentTag } from './ExpirePaymentTag';
export { InputButton } from './InputButton';
export { MaximumCreditCardsBanner, MaximumCreditCardsBannerTestIDs } from './MaximumCreditCardsBanner';
export { Nickname } from './Nickname';
export { PaymentMethodContainer, PaymentMethodContainerTestIDs } from './PaymentMethodContainer';
export { PreferredPaymentTag, PreferredPaymentTagTestIDs } from './PreferredPaymentTag';
export { useNickname } from './useNickname';

export { formatExpireDate, maskCreditCardNumber } from './card-texts';
export { ExpirePaymentTag } from './ExpirePaymentTag';
export { MaximumCreditCardsBanner, MaximumCreditCardsBannerTestIDs } from './MaximumCreditCardsBanner';
export { PreferredPaymentTag, PreferredPaymentTagTestIDs } from './PreferredPaymentTag';

export { ContactUsModal, ContactUsTestIDs } from './ContactUsModal';
export type { ContactUsModalProps } from './ContactUsModal';
export { DefaultErrorModal } from './DefaultErrorModal';
export type { DefaultErrorModalProps } from './DefaultErrorModal';
export { ReCaptchaErrorModal } from './ReCaptchaErrorModal';
export type { ReCaptchaErrorModalProps } from './ReCaptchaErrorModal';
export { ServiceModal, ServiceModalTestIDs } from './ServiceModal';
export type { ServiceModalProps } from './ServiceModal';

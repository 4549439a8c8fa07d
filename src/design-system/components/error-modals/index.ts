export { CallAboutErrorModal } from './CallAboutErrorModal';
export { ContactUsModal, ContactUsTestIDs } from './ContactUsModal';
export { DefaultErrorModal } from './DefaultErrorModal';
export type { DefaultErrorModalProps } from './DefaultErrorModal';
export { ReCaptchaErrorModal } from './ReCaptchaErrorModal';

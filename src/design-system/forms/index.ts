// What screens take from the form kit. Its modules import each other directly.
export * from './back-handler';
export * from './chip-field';
export * from './driver-licence-form';
export * from './drop-down-field';
export * from './duplicate-email-modal';
export * from './extend-rental-modal';
export * from './form-checkbox';
export * from './form-errors';
export * from './input-field';
export * from './password-rule';
export * from './phone-types';
export * from './radio';
export * from './return-key-order';
export * from './route-helpers';
export * from './split-date-field';
export * from './validators';
export * from './addresses';

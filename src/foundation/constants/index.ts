// The tables that screens use. The codes of server errors stand apart, in ./error-codes.
export * from './app';
export * from './country-groups';
export * from './enrollment';
export * from './modal-ids';
export * from './phone-types';
export * from './routes';
export * from './toast-ids';
export * from './web-urls';
export * from './web-views';

// What screens take from the form kit. Its modules import each other directly.
export * from './chip-field';
export * from './drop-down-field';
export * from './form-checkbox';
export * from './form-errors';
export * from './input-field';
export * from './password-rule';
export * from './radio';
export * from './return-key-order';
export * from './split-date-field';
export * from './validators';

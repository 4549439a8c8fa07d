export const ConfirmationCarClass = () => null;

export { InfoRow } from './InfoRow';
export type { InfoRowProps } from './InfoRow';
export { InfoLeftRowTestID, InfoRightRowTestID, infoRowStyles, InfoRowTestID } from './styles';

export { AboutToLeaveAppModal } from './AboutToLeaveAppModal';
export type { AboutToLeaveAppModalProps } from './AboutToLeaveAppModal';
export { addStylesToHtml, decodeString, encodeString } from './html';

export { AboutToLeaveAppModal } from './AboutToLeaveAppModal';
export { addStylesToHtml, decodeString, encodeString } from './html';

export { BranchInfoWebviewModal as default } from '@/screens/review/WebPages/BranchInfoWebviewModal';

export { PostCheckInDriverDetails as default } from '@/screens/check-in/PostCheckInDriverDetails/PostCheckInDriverDetails';

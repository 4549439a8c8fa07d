export { KovaraPlusProgramDetails as default } from '@/screens/loyalty/KovaraPlusProgramDetails/KovaraPlusProgramDetails';

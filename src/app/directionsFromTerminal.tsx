export { DirectionsFromTerminal as default } from '@/screens/rentals/DirectionsFromTerminal/DirectionsFromTerminal';

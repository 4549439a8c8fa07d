export { AboutKovaraPlus as default } from '@/screens/home/AboutKovaraPlus/AboutKovaraPlus';

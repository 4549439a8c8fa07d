export { DrawerLayout as default } from '@/screens/home/Drawer/DrawerLayout';

export { default } from '@/app/(auth)/signIn';

import { Redirect } from 'expo-router';

import type { Gallery as GalleryScreen } from '@/screens/shell/Gallery/Gallery';

const Home = () => <Redirect href="/" />;

/** The design system to look at, while developing. A release leaves it out. */
const Gallery = __DEV__
  ? (require('@/screens/shell/Gallery/Gallery') as { Gallery: typeof GalleryScreen }).Gallery
  : Home;

export default Gallery;

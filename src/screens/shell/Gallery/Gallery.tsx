/*
 * Picks a page by the address and draws it within the store and theme that the components need. A
 * name in fullPages gets the header and builds its own Screen; one in pages is placed inside a
 * Screen here; with neither, the names of both are listed. Moving about replaces the route, so the
 * address alone decides what is shown.
 */
import { useLocalSearchParams, useRouter } from 'expo-router';
import { useEffect, useState } from 'react';
import { Provider } from 'react-redux';

import { Header, MenuItem, Screen } from '@/design-system';
import { ThemeProvider } from '@/design-system/theme';
import { initializeLocalizedText } from '@/services/load-texts';
import { store } from '@/state/store';

import { fullPages, pages } from './pages';

/** Every component in all its states: /gallery lists the pages, /gallery?page=buttons shows one. */
export function Gallery() {
  const { page } = useLocalSearchParams<{ page?: string }>();
  const router = useRouter();
  const Page = pages[page ?? ''];
  const FullPage = fullPages[page ?? ''];

  const [hasTexts, setHasTexts] = useState(false);
  // An effect may return only a cleanup function, hence the void before the promise.
  useEffect(() => void initializeLocalizedText().then(() => setHasTexts(true)), []);
  // Nothing is drawn until the texts are loaded. The return stands below the hooks, which must run
  // on each render.
  if (!hasTexts) return null;

  const header = (
    <Header
      title={page ?? 'Gallery'}
      leftIconProps={
        (Page ?? FullPage) && {
          name: 'back',
          buttonAccessibilityLabel: 'Back',
          onPress: () => router.replace('/gallery'),
        }
      }
    />
  );
  return (
    <Provider store={store}>
      <ThemeProvider>
        {FullPage ? (
          <FullPage header={header} />
        ) : (
          <Screen header={header}>
            {Page ? (
              <Page />
            ) : (
              Object.keys({ ...pages, ...fullPages }).map(name => (
                <MenuItem
                  key={name}
                  title={name}
                  trailingIconName="chevronRight"
                  onPress={() => router.replace(`/gallery?page=${name}`)}
                />
              ))
            )}
          </Screen>
        )}
      </ThemeProvider>
    </Provider>
  );
}

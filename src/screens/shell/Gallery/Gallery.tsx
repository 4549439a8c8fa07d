import { useLocalSearchParams, useRouter } from 'expo-router';
import { useEffect, useState } from 'react';
import { ScrollView, View } from 'react-native';
import { Provider } from 'react-redux';

import { Header, MenuItem } from '@/design-system';
import { Colors, ThemeProvider } from '@/design-system/theme';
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
  useEffect(() => void initializeLocalizedText().then(() => setHasTexts(true)), []);
  if (!hasTexts) return null;

  return (
    <Provider store={store}>
      <ThemeProvider>
        <View style={{ flex: 1, backgroundColor: Colors.primaryWhite }}>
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
          {FullPage ? (
            <FullPage />
          ) : (
            <ScrollView keyboardShouldPersistTaps="handled">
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
            </ScrollView>
          )}
        </View>
      </ThemeProvider>
    </Provider>
  );
}

/*
 * Lays out the promotion: a picture behind everything, then the logo, a scrolling HTML text and
 * two buttons. Words, colours and handlers all come from usePromotionModal, which holds on to the
 * promotion of the first render, so nothing here changes under the user's finger but the width.
 * The modal around it has no padding, which lets the picture reach the edges.
 */
import { Image } from 'expo-image';
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { Button } from '@/design-system';
import { KWebView } from '@/design-system/components/html-view';
import { BorderRadiuses, Colors, Padding } from '@/design-system/theme';
import { tapsOnList } from '@/platform/taps';
import { PromotionTestIDs, styles } from './styles';
import { usePromotionModal } from './usePromotionModal';

/** Its texts, pictures and colours come from outside the app. It has no close button: either button answers it. */
export function Promotion() {
  // The HTML is laid out in a width given in points: that of the window less the padding on both
  // sides. Were the padding 16, a window of 390 would leave 358. It must be the same padding as in
  // styles.content, or the text would be too wide or too narrow.
  const { width } = useWindowDimensions();
  const promotion = usePromotionModal();

  // The picture comes first and outside the safe area, so it lies beneath the rest and also fills
  // the area behind the system bars. Without a logo its box stays and keeps its least height.
  return (
    <>
      <Image source={promotion.backgroundImage} accessible={false} style={StyleSheet.absoluteFill} />
      <SafeAreaView style={styles.content}>
        <View style={styles.logoBox}>
          {promotion.logoImage !== '' && (
            <Image
              source={promotion.logoImage}
              contentFit="contain"
              accessible={false}
              style={styles.logo}
              testID={PromotionTestIDs.logo}
            />
          )}
        </View>
        <ScrollView {...tapsOnList} style={styles.body} testID={PromotionTestIDs.body}>
          <KWebView
            source={{ html: promotion.bodyText }}
            contentWidth={width - 2 * Padding.small}
            baseStyle={{ color: promotion.bodyColor, textAlign: 'center' }}
            tagsStyles={tagsStyles}
            enableCSSInlineProcessing
          />
        </ScrollView>
        <Button
          label={promotion.positiveText}
          size="small"
          borderRadius={BorderRadiuses.xxLarge}
          labelColor={promotion.positiveColor}
          touchableContainerStyle={{ backgroundColor: promotion.positiveBackground }}
          rightIconName={promotion.hasExternalIcon ? 'externalLink' : undefined}
          onPress={promotion.onPositivePress}
        />
        <Button
          label={promotion.negativeText}
          variant="secondary"
          size="medium"
          borderRadius={BorderRadiuses.xxLarge}
          labelColor={promotion.negativeColor}
          labelDecorationLine="underline"
          touchableContainerStyle={styles.dismissButton}
          onPress={promotion.onNegativePress}
        />
      </SafeAreaView>
    </>
  );
}

/**
 * Stands outside the component, so that the web view gets the same object in each render.
 */
const tagsStyles = {
  p: { fontSize: 16 },
  h1: { fontSize: 18 },
  h2: { fontSize: 20 },
  b: { fontWeight: '700' },
  strong: { fontWeight: '700' },
  a: { color: Colors.primary1, textDecorationLine: 'underline' },
  i: { fontStyle: 'italic' },
  u: { textDecorationLine: 'underline' },
} as const;

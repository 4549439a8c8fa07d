/*
 * Puts one deal on a page: picture, description, terms, and a booking button in the footer. What
 * to show and what each press does comes from useLocalDealsDetailsScreen; this component only
 * picks the parts that fit. The conflict dialog is mounted along with the page and gets its three
 * answers from the same hook.
 */
import { useWindowDimensions, View } from 'react-native';

import { BulletText, Button, Screen, Text } from '@/design-system';
import { addStyleForKWebView, HtmlTag, KWebView } from '@/design-system/components/html-view';
import { Padding } from '@/design-system/theme';
import { WebViewCssStyles } from '@/foundation/constants';
import { tx } from '@/localization';
import { DealsHeader } from '../DealsHeader';
import { NoDealText } from '../NoDealText';
import { AccountConflictModal } from './AccountConflictModal';
import { DealPicture } from './DealPicture';
import { styles, TestId } from './styles';
import { useLocalDealsDetailsScreen } from './useLocalDealsDetailsScreen';

/** All about one deal, and the way to book with it. */
export function LocalDealsDetailsScreen() {
  // The HTML view needs its width as a number. It gets the window's width less the padding of
  // styles.text on both sides: with a width of 400 and a padding of 16 that would be 368. Change
  // the two together.
  const { width } = useWindowDimensions();
  const deal = useLocalDealsDetailsScreen();

  // The weekend special keeps its picture and bullet list even when the deal is missing, as both
  // are drawn on that flag alone. Another deal loses its picture when missing, and its HTML shows
  // only if it is not empty. The footer button depends on none of this, so a deal that nobody
  // knows can still lead into a booking. Bullet lines serve as their own keys and must differ from
  // each other.
  return (
    <Screen
      header={<DealsHeader onPressBack={deal.handleNavigateBack} testID={TestId.header} />}
      scrollProps={{ showsVerticalScrollIndicator: false }}
      footer={<Button label={tx('deals_book_cta')} width="100%" onPress={deal.onBookNowPress} />}
      modals={
        <AccountConflictModal
          onConfirmPress={deal.onConfirmPress}
          onDeclinePress={deal.onDeclinePress}
          onDiscardPress={deal.onDiscardPress}
        />
      }
      testID={TestId.screen}
    >
      {(deal.isWeekendSpecial || !deal.isMissing) && (
        <DealPicture address={deal.dealsImage} title={deal.title} isWeekendSpecial={deal.isWeekendSpecial} />
      )}
      {deal.isWeekendSpecial && (
        <View style={styles.text} testID={TestId.weekendDescription}>
          {deal.weekendDescription.map(line => (
            <BulletText key={line} variant="bodyLg">
              {line}
            </BulletText>
          ))}
        </View>
      )}
      {!deal.isWeekendSpecial && deal.description !== '' && (
        <View style={styles.text} testID={TestId.description}>
          <KWebView
            source={{
              html: addStyleForKWebView(deal.description, WebViewCssStyles.dealsDescription, HtmlTag.body),
            }}
            contentWidth={width - 2 * Padding.xxSmall}
          />
        </View>
      )}
      {deal.isMissing && <NoDealText text={tx('deals_nodeal_subtitle')} testID={TestId.missing} />}
      {deal.termsAndConditions !== '' && (
        <View style={styles.terms} testID={TestId.terms}>
          <View style={styles.termsHeading}>
            <Text variant="allCapsLg" accessibilityRole="header">
              {tx('weekend_special_terms_and_conditions_button_title')}
            </Text>
          </View>
          <Text flexStyle={styles.text}>{deal.termsAndConditions}</Text>
        </View>
      )}
    </Screen>
  );
}

/*
 * Builds the page shown once a check-in is complete, from the values and handlers that
 * useCheckInCompleted returns. The body waits for bulletPoints: without a ticket just the header
 * and the modals are mounted. With one, it runs from the heading through the numbered steps, the
 * rental tile and the payment terms to the phone number for changes. The payment policy has two
 * places, an accordion in the page or a modal opened from the payment section, and
 * isPaymentLanguageOptimizations picks between them.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { PostCheckInModals } from '@/components/PostCheckIn';
import { Header, Icon, Screen, Text } from '@/design-system';
import { Accordion } from '@/design-system/components/accordion';
import { KWebView } from '@/design-system/components/html-view';
import { TextLink } from '@/design-system/components/text-link';
import { Colors, IconSize, Padding, Spacing, Strokes, textStyles } from '@/design-system/theme';
import { tx, txWithComponents } from '@/localization';
import { ImportantPaymentInformation } from '../shared/payment/ImportantPaymentInformation';
import { useIsModify } from '../steps';
import { BulletPointItem } from './BulletPointItem';
import { CheckInCompletedPaymentInfoModal } from './CheckInCompletedPaymentInfoModal';
import { PostCheckInDisclaimer } from './PostCheckInDisclaimer';
import { RentalDetailsTile } from './RentalDetailsTile';
import { useCheckInCompleted } from './useCheckInCompleted';

/** What comes after a check-in: how to get the car, and what can still be changed. */
export function CheckInCompleted() {
  // The whole result is also spread into PostCheckInModals below, so a field renamed or dropped in
  // the hook can reach those modals too, not just the fields named here.
  const completed = useCheckInCompleted();
  const { bulletPoints, eligibleToCancel, isPaymentLanguageOptimizations, paymentPolicy } = completed;
  // Some rules of the body: a step's title is its React key, so titles within one set must differ.
  // Numbers come from the array index plus one, so the order of the instructions is what the
  // renter reads. The disclaimer shows when cancelling isn't offered, and then the payment section
  // gets a divider above it to part the two. The check-in policy is tested for an empty string,
  // which leaves its accordion out.
  return (
    <Screen
      header={
        <Header
          title={tx('check_in_confirmation_nav_title')}
          rightIconLabel={tx('standard_close_button')}
          onPressRightLabel={() => void completed.onAbandonPress()}
        />
      }
      contentStyle={styles.content}
      modals={
        <>
          <PostCheckInModals {...completed} />
          <CheckInCompletedPaymentInfoModal description={paymentPolicy} />
        </>
      }
      onErrorClosed={completed.refetchTicket}
    >
      {bulletPoints && (
        <>
          <CheckInCompletedHeader />
          <Text variant="headingMdBold">{tx('check_in_confirmation_instructions_title')}</Text>
          {bulletPoints.map((instruction, index) => (
            <BulletPointItem key={instruction.title} number={index + 1} {...instruction} />
          ))}
          <RentalDetailsTile />
          {!eligibleToCancel && <PostCheckInDisclaimer eligibleToModify={completed.eligibleToModify} />}

          {isPaymentLanguageOptimizations && (
            <>
              {!eligibleToCancel && <View style={styles.divider} />}
              <ImportantPaymentInformation
                isDebitCardAllowed={completed.isDebitCardAllowed}
                onPaymentInfoPress={completed.onPaymentInfoPress}
              />
            </>
          )}
          <View style={styles.divider} />
          {completed.WSCIPolicy ? (
            <Details title={tx('check_in_confirmation_navigation_details')} html={completed.WSCIPolicy} />
          ) : null}
          {!isPaymentLanguageOptimizations && (
            <Details expanded title={tx('check_in_confirmation_payment_info')} html={paymentPolicy} />
          )}

          <Text variant="headingMdBold">{tx('check_in_confirmation_make_change_title')}</Text>
          <Text>
            {txWithComponents('check_in_confirmation_make_change_text', null, {
              phone: (
                <TextLink text={completed.pickupLocationPhoneNumber} onClick={completed.contactUsLinkPress} />
              ),
            })}
          </Text>
        </>
      )}
    </Screen>
  );
}

/**
 * The same heading serves a fresh check-in and a modified one. The hook sits in the condition
 * itself, not in a branch, so it runs on each render as React requires.
 */
const CheckInCompletedHeader = () => (
  <View style={styles.header}>
    {useIsModify() ? (
      <View style={styles.modified}>
        <Icon name="check2" size={IconSize.xLarge} color={Colors.primary1} />
        <Text variant="headingXl" flexStyle={styles.title}>
          {tx('post_checkin_reservation_modified_confirmation')}
        </Text>
      </View>
    ) : (
      <Text variant="headingXl">{tx('check_in_confirmation_title')}</Text>
    )}
    <Text>{tx('check_in_confirmation_text_top')}</Text>
  </View>
);

/** What the server tells at length. */
function Details({ title, html, expanded }: { title: string; html: string; expanded?: boolean }) {
  // The HTML view needs its width in numbers, so the padding at both sides is taken off the
  // window: with a padding of 16, a window of 390 would leave 358. The negative margin of the
  // details style cancels the page's padding and the html style puts it back, so these three must
  // change together.
  const { width } = useWindowDimensions();
  return (
    <View style={styles.details}>
      <Accordion useLayoutAnimation title={title} titleStyle={textStyles.bodyBold} expanded={expanded}>
        <View style={styles.html}>
          <KWebView
            source={{ html }}
            contentWidth={width - 2 * Padding.xxSmall}
            baseStyle={{ fontSize: textStyles.body.fontSize }}
          />
        </View>
      </Accordion>
    </View>
  );
}

const styles = StyleSheet.create({
  content: { gap: Spacing.xxSmall, padding: Padding.xxSmall },
  header: { gap: Spacing.nano },
  modified: { flexDirection: 'row', alignItems: 'center', gap: Spacing.nano },
  title: { flexShrink: 1 },
  // The row of an accordion has margins of its own.
  details: { marginHorizontal: -Padding.xxSmall },
  html: { paddingHorizontal: Padding.xxSmall },
  divider: { height: Strokes.hairline, backgroundColor: Colors.secondary5 },
});

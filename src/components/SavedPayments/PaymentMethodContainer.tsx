/*
 * Frames one saved payment method: a radio button or a warning sign in front, the caller's content
 * in the middle, and the buttons to edit and delete behind. Whether the method has expired decides
 * both the sign and the line above the content. The row keeps no state of its own, so selection,
 * editing and deletion all go through the caller's callbacks.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Icon, IconButton, Text, TextButton } from '@/design-system';
import { RadioButton } from '@/design-system/forms';
import { Colors, IconSize, Padding, Sizes, Spacing, Strokes, useTextSize } from '@/design-system/theme';
import { tx } from '@/localization';
import { PreferredPaymentTag } from './PreferredPaymentTag';

/**
 * The same in every row, so a test that renders several has to search within one container.
 */
export const PaymentMethodContainerTestIDs = {
  container: 'PaymentMethodContainer',
  expiredIcon: 'PaymentMethodContainer_ExpiredIcon',
  editButton: 'PaymentMethodContainer_Edit',
  deleteButton: 'PaymentMethodContainer_Delete',
} as const;

interface PaymentMethodContainerProps {
  /** What screen readers call the method: its buttons alone don't say whose they are. */
  name?: string;
  /**
   * Has no effect on an expired method, which has no radio button to mark.
   */
  selected: boolean;
  /**
   * Shows the tag above the content, unless the method has expired: the notice of that takes its
   * place.
   */
  prefered: boolean;
  /** Takes the radio button away, so that nobody pays with the card. */
  expired?: boolean;
  /**
   * The button shows unless this is false. A caller without onPressDelete should pass false, or
   * the button appears with no handler.
   */
  hasDeleteButton?: boolean;
  onPressDelete?: () => void;
  onPressRadio: () => void;
  /**
   * Not tied to `expired`: an expired method can still be opened for editing.
   */
  goToEditPayment: () => void;
  /**
   * Stands below the tag or the notice of expiry, in the part of the row that grows.
   */
  children: ReactNode;
}

/** The row of a saved card or billing number. */
export function PaymentMethodContainer({
  name = '',
  selected,
  prefered,
  expired = false,
  hasDeleteButton = true,
  onPressDelete,
  onPressRadio,
  goToEditPayment,
  children,
}: PaymentMethodContainerProps) {
  // With large text the row may wrap, and the content starts from 75% of its width. Of 320 that is
  // 240, so whatever doesn't fit into the other 80 moves to the next line, at its right end.
  const { isTextLarge } = useTextSize();
  return (
    <View
      style={[styles.row, isTextLarge && styles.wrapped]}
      testID={PaymentMethodContainerTestIDs.container}
    >
      <View style={styles.action}>
        {expired ? (
          <Icon
            name="caution2"
            size={IconSize.large}
            color={Colors.utilityError}
            testID={PaymentMethodContainerTestIDs.expiredIcon}
          />
        ) : (
          <RadioButton
            title=""
            accessibilityLabel={name}
            status={selected ? 'selected' : 'unselected'}
            onPress={onPressRadio}
          />
        )}
      </View>
      <View style={[styles.content, isTextLarge && styles.wide]}>
        {expired ? (
          <Text variant="bodySm" color={Colors.utilityError}>
            {tx('select_payment_method_expired_text')}
          </Text>
        ) : (
          prefered && <PreferredPaymentTag />
        )}
        {children}
      </View>
      <TextButton
        title={tx('profile_edit_action_title')}
        accessibilityHint={name}
        textSize="small"
        underlined
        onPress={goToEditPayment}
        testID={PaymentMethodContainerTestIDs.editButton}
      />
      {hasDeleteButton && (
        <IconButton
          name="x4"
          size={IconSize.large}
          color={Colors.primary1}
          viewStyle={styles.delete}
          buttonAccessibilityLabel={tx('profile_payment_options_delete_action_text')}
          buttonAccessibilityHint={name}
          onPress={onPressDelete}
          testID={PaymentMethodContainerTestIDs.deleteButton}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.nano,
    paddingVertical: Padding.xxxSmall,
    paddingHorizontal: Padding.xxSmall,
    borderBottomWidth: Strokes.hairline,
    borderColor: Colors.secondary4,
  },
  action: { minWidth: IconSize.xLarge },
  content: { flex: 1, gap: Spacing.quark },
  /** The buttons go below what a large text needs the width for. */
  wrapped: { flexWrap: 'wrap', justifyContent: 'flex-end' },
  wide: { flexBasis: '75%' },
  delete: {
    minWidth: Sizes.xxLarge,
    minHeight: Sizes.xxLarge,
    alignItems: 'center',
    justifyContent: 'center',
  },
});

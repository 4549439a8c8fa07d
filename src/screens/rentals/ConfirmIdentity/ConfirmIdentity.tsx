/*
 * Renders the page on which renters pick whether a link goes to their phone or their email.
 * useConfirmIdentity holds the choice and sends the request, while the markup offers just the
 * addresses on file and enables the button once one is chosen. If the renter isn't known, a
 * redirect to the rental details takes the place of the whole page.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { Button, Screen, Text } from '@/design-system';
import { RadioButton } from '@/design-system/forms';
import { RouteConstants } from '@/foundation/constants';
import { tx } from '@/localization';
import { Redirect } from '@/navigation';
import { CloseHeader } from '../shared/CloseHeader';
import { DeepLinkDeliveryOptions } from '../shared/myRentalDetailsConstants';
import { ConfirmIdentityTestIDs, styles } from './styles';
import { useConfirmIdentity } from './useConfirmIdentity';

/** Sends a link to the renter, who shows by it that the rental is theirs. */
export function ConfirmIdentity() {
  // The option is undefined at first, so neither row is selected and the button stays disabled
  // until a row is pressed.
  const { ticketNumber, isKnown, option, phoneNumber, emailAddress, ...identity } = useConfirmIdentity();
  // The same values mark the chosen row, go to updateCommMethod and are later sent to the service,
  // so no mapping is needed between them.
  const { phone, email } = DeepLinkDeliveryOptions;
  // An old link leads here without the addresses. The other page looks for the rental, or says that there is none.
  if (!isKnown) return <Redirect pathname={RouteConstants.myRentalDetails} params={{ ticketNumber }} />;
  // An empty address leaves out its row. A known renter with neither address still gets the page,
  // but with no row to press the button stays disabled.
  return (
    <Screen
      hasFields={false}
      header={<CloseHeader title={tx('confirm_its_you_title')} onClose={identity.onBackPressed} />}
      contentStyle={styles.content}
      footer={
        <Button
          label={tx('confirm_its_you_continue_cta')}
          width="100%"
          disabled={!option}
          onPress={identity.onContinuePressed}
          testID={ConfirmIdentityTestIDs.continueButton}
        />
      }
    >
      <View style={styles.heading}>
        <Text variant="headingXl" textAlign="center" accessibilityRole="header">
          {tx('confirm_its_you_title')}
        </Text>
        <Text textAlign="center">{tx('confirm_its_you_subtitle')}</Text>
      </View>
      <View style={styles.options}>
        <Text variant="bodyBold">{tx('confirm_its_you_send_link_to')}</Text>
        {phoneNumber !== '' && (
          <Option
            title={tx('confirm_its_you_phone_rb')}
            address={phoneNumber}
            isChosen={option === phone}
            onPress={() => identity.updateCommMethod(phone)}
          >
            {option === phone && (
              <Text
                variant="bodySm"
                flexStyle={styles.disclaimer}
                testID={ConfirmIdentityTestIDs.phoneDisclaimer}
              >
                {tx('confirm_its_you_phone_disclaimer')}
              </Text>
            )}
          </Option>
        )}
        {emailAddress !== '' && (
          <Option
            title={tx('confirm_its_you_email_rb')}
            address={emailAddress}
            isChosen={option === email}
            onPress={() => identity.updateCommMethod(email)}
          />
        )}
      </View>
    </Screen>
  );
}

/**
 * A row keeps no state of its own; the page tells it whether it is chosen and what a press does.
 */
interface OptionProps {
  /**
   * Also the first part of the accessibility label, where it is followed by a comma and the
   * address.
   */
  title: string;
  /** Where the link would go. */
  address: string;
  /**
   * Derived by the page from its single option, so the two rows are not selected together.
   */
  isChosen: boolean;
  /**
   * Attached to the radio button and to the address text, so pressing either chooses the row.
   */
  onPress: () => void;
  /**
   * Stands below the address. The phone row passes its disclaimer while it is chosen, the email
   * row passes nothing.
   */
  children?: ReactNode;
}

/**
 * The address lies outside the radio button. That is why the label repeats it, so that a screen
 * reader names the destination with the choice, and why its text carries a press handler of its
 * own.
 */
const Option = ({ title, address, isChosen, onPress, children }: OptionProps) => (
  <View>
    <RadioButton
      title={title}
      textVariant="bodyBold"
      status={isChosen ? 'selected' : 'unselected'}
      accessibilityLabel={`${title}, ${address}`}
      onPress={onPress}
    />
    <View style={styles.address}>
      <Text onPress={onPress}>{address}</Text>
      {children}
    </View>
  </View>
);

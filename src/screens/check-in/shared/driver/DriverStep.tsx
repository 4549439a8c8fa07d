import { useRef, type ReactNode } from 'react';
import type { ScrollView } from 'react-native';
import { View } from 'react-native';

import { Text } from '@/design-system';
import { FormErrors } from '@/design-system/forms';
import { tx, type TextKey } from '@/localization';
import { CheckInStep, type CheckInStepProps } from '../CheckInStep';
import { bannerLines } from './driver-form';
import { styles } from './styles';
import type { DriverFormControls } from './useDriverForm';

interface DriverStepProps extends Pick<CheckInStepProps, 'title' | 'closeModalId' | 'modals' | 'children'> {
  driver: DriverFormControls;
  onContinue: () => void;
  heading: string;
  /** What the banner of errors says of the licence's expiry date, where it is not the usual line. */
  expiryLine?: TextKey;
  /** Between the banner of errors and the heading. */
  notice?: ReactNode;
}

/** The first step of a check-in where people fill in who drives. */
export function DriverStep({
  driver,
  onContinue,
  heading,
  expiryLine,
  notice,
  children,
  ...frame
}: DriverStepProps) {
  const scrollRef = useRef<ScrollView>(null);
  return (
    <CheckInStep
      {...frame}
      step="headStart"
      scrollRef={scrollRef}
      // A change that is under way is left by "Close" here.
      buttons={{ isModify: false, handleOnContinuePress: onContinue }}
      onErrorClosed={driver.onErrorClosed}
    >
      <FormErrors
        title={tx('check_in_driver_details_error_banner_title')}
        formStates={driver.formState}
        errorToKeyMap={bannerLines(driver.idType, expiryLine)}
        useAppendedFormNames
        parentScrollViewRef={scrollRef}
      />
      {notice}
      <View style={styles.top}>
        <Text variant="headingXl" accessibilityRole="header">
          {heading}
        </Text>
        <Text variant="bodySm">{tx('standard_required_title')}</Text>
      </View>
      {children}
    </CheckInStep>
  );
}

/*
 * Puts the two steps of a return change in one stack under a single shared header, so the header
 * stays in place while the steps slide in beneath it. The order of the names is the order in which
 * the screens are declared.
 */
import { Stack } from 'expo-router';
import { View } from 'react-native';

import { ScreensWithHeader } from '@/design-system/components/modal';
import { ComponentStyle } from '@/design-system/theme';
import { RouteConstants } from '@/foundation/constants';
import { ModifyReturnHeader } from './ModifyReturnHeader';
import { useReturnChange } from './useReturnChange';

const steps = [RouteConstants.modifyMyReturn, RouteConstants.modifyReturnSummary];

/** The stack in which the return of a rented car is moved to another time. */
export function ConfirmModifyStack() {
  // Called here and not in a step, so that going from one step to the other does not run its
  // clean-up, which gives the change up.
  useReturnChange();
  return (
    <View style={ComponentStyle.reservationPage.container}>
      <ScreensWithHeader header={<ModifyReturnHeader />}>
        <Stack screenOptions={{ headerShown: false, animation: 'slide_from_right' }}>
          {steps.map(name => (
            <Stack.Screen key={name} name={name} />
          ))}
        </Stack>
      </ScreensWithHeader>
    </View>
  );
}

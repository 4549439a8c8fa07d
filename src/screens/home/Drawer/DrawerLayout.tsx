// Filled next.
import { Drawer } from 'expo-router/drawer';

import { PromotionModal } from '@/components/PromotionModal/PromotionModal';
import { WeekendSpecialModal } from '@/components/WeekendSpecial/WeekendSpecialModal';
import { RouteConstants } from '@/foundation/constants';

/** The screens that the menu leads to, and what all of them can show. */
export function DrawerLayout() {
  return (
    <>
      <Drawer initialRouteName={RouteConstants.dashboard} screenOptions={{ drawerType: 'front' }} />
      <WeekendSpecialModal />
      <PromotionModal />
    </>
  );
}

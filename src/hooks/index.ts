// The hooks that screens share. Inside the floors below, each comes from its own file.
export { useAppDispatch } from './useAppDispatch';
export { useAppTheme } from '@/design-system/theme';
export { useSupportContactData } from './useSupportContactData';
export { useInitializers } from './useInitializers';
export { useListenToFeatureFlagChanges } from './useListenToFeatureFlagChanges';
export { useTimeout } from './useTimeout';
export { useRotateAnimation } from './useRotateAnimation';
export { useButton } from './useButton';
export { useMyCurrentLocation } from './useMyCurrentLocation';
export { useRecentLocation } from './useRecentLocation';
export { useFavorites } from './useFavorites';
export { useAppRouter } from './useAppRouter';
export { useRecentSearch } from './useRecentSearch';
export { useWallet } from './useWallet';

export { MapRouteType, updateFilterDatesAndTimes } from './map-route';
export type { MapRouteTypeName } from './map-route';
export { SearchActivityType } from './search-activity';
export type { RecentLocation, SearchActivityItem, SearchActivityKind } from './search-activity';
export { useStorage } from './useStorage';
export { isNoneOf, useStoredList } from './useStoredList';
export { withLayoutAnimation } from './withLayoutAnimation';

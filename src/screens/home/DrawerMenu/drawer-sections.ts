/*
 * Decides which rows the menu has, in which order and under which titles. It is a plain function
 * without hooks: sign-in state, deals and region come in as flags, and the actions come in as
 * functions, so it can be tested without drawing anything. There are always three sections, for
 * membership, reservations and support. Within them the flags add or drop rows, and the result
 * goes to the menu's content, which draws it as it stands.
 */
import type { IconName } from '@/design-system';
import { RouteConstants, type RouteName } from '@/foundation/constants';
import { tx } from '@/localization';
import type { RouteDestination } from '@/navigation';

export interface DrawerMenuItem {
  /**
   * Serves as the React key, so it must be unique within its section.
   */
  key: string;
  title: string;
  onPress: () => void;
  leadingIconName?: IconName;
  trailingIconName?: IconName;
  /** Bold. */
  highlight?: boolean;
  /**
   * Set for the whole support section at once; rows without it are drawn large.
   */
  smallMenuItem?: boolean;
  /** The page on which the row shows as selected. */
  selected?: RouteName;
}

interface DrawerSection {
  title: string;
  data: DrawerMenuItem[];
}

interface Circumstances {
  isSignedIn: boolean;
  isDealsEnabled: boolean;
  isInNorthAmerica: boolean;
  /**
   * Must return a handler and do nothing yet, because it is called for the rows each time the list
   * is built. The flag marks the start of a reservation, which is tracked differently from a mere
   * visit to the same route.
   */
  goTo: (target: RouteDestination, startsReservation?: boolean) => () => void;
  lookUpLocation: () => void;
  openFeedbackUrl: () => void;
  signOut: () => void;
}

/** The rows of the menu below "Home", for this user and region. */
export function drawerSections({
  isSignedIn,
  isDealsEnabled,
  isInNorthAmerica,
  goTo,
  lookUpLocation,
  openFeedbackUrl,
  signOut,
}: Circumstances): DrawerSection[] {
  // Ties the press and the highlight to one route, so that a row lights up on the very page it
  // opens. Rows that call goTo themselves, such as the settings, never show as selected.
  const page = (pathname: RouteName) => ({ onPress: goTo({ pathname }), selected: pathname });
  // Kept apart because it moves: members find it first in the membership section, guests first in
  // the reservations section. The two conditions are opposites, so it shows exactly once.
  const myRentals: DrawerMenuItem = {
    key: 'myRentals',
    title: tx('rentals_navigation_title'),
    leadingIconName: 'book2',
    ...page(RouteConstants.myRentals),
  };

  const memberRows: DrawerMenuItem[] = [
    myRentals,
    {
      key: 'myRewardsAndBenefits',
      title: tx('menu_rewards_and_benefits'),
      leadingIconName: 'ribbon3',
      ...page(RouteConstants.myRewardsAndBenefits),
    },
    {
      key: 'myProfile',
      title: tx('menu_profile'),
      leadingIconName: 'passenger1',
      ...page(RouteConstants.profileScreen),
    },
  ];
  // The sign-in row has no selected page and stands out by its highlight instead.
  const guestRows: DrawerMenuItem[] = [
    {
      key: 'aboutKovaraPlus',
      title: tx('menu_learn_about_rewards'),
      leadingIconName: 'ribbon3',
      ...page(RouteConstants.aboutKovaraPlus),
    },
    {
      key: 'signIn',
      title: tx('login_title'),
      leadingIconName: 'arrow3',
      highlight: true,
      onPress: goTo({ pathname: RouteConstants.authSignIn }),
    },
  ];

  // A guest with no deals outside North America gets two rows, then four (rentals, reservation,
  // location, receipt), then two (help, settings). A member with everything enabled gets three in
  // each of the first two sections and four in the last. The closing map makes each support row
  // small, so a row added there needs no flag of its own.
  return [
    {
      title: tx(isSignedIn ? 'menu_section_my_kovara_plus_auth' : 'menu_section_my_kovara_plus_unauth'),
      data: isSignedIn ? memberRows : guestRows,
    },
    {
      title: tx('menu_section_reservations_location_search'),
      data: rows(
        !isSignedIn && myRentals,
        {
          key: 'startAReservation',
          title: tx('menu_start_a_reservation'),
          leadingIconName: 'car1',
          onPress: goTo({ pathname: RouteConstants.locationSearch }, true),
        },
        {
          key: 'lookUpALocation',
          title: tx('menu_look_up_a_location'),
          leadingIconName: 'location10',
          onPress: lookUpLocation,
        },
        !isSignedIn && {
          key: 'getReceipt',
          title: tx('get_receipt_screen_header'),
          leadingIconName: 'receipt',
          onPress: goTo({ pathname: RouteConstants.getAReceipt }),
        },
        isDealsEnabled && {
          key: 'deals',
          title: tx('deals_page_title'),
          leadingIconName: 'priceTag',
          onPress: goTo({ pathname: RouteConstants.localDealsScreen }),
        },
      ),
    },
    {
      title: tx('menu_section_support_tools'),
      data: rows(
        isInNorthAmerica && {
          key: 'sendUsAppFeedback',
          title: tx('menu_send_feedback'),
          onPress: openFeedbackUrl,
        },
        {
          key: 'helpAndCustomerSupport',
          title: tx('menu_customer_support'),
          onPress: goTo({ pathname: RouteConstants.supportContact }),
        },
        {
          key: 'appSettings',
          title: tx('menu_settings'),
          onPress: goTo({ pathname: RouteConstants.appSettings }),
        },
        isSignedIn && {
          key: 'signOut',
          title: tx('signout_bar_button_title'),
          trailingIconName: 'carotRight',
          highlight: true,
          onPress: signOut,
        },
      ).map(row => ({ ...row, smallMenuItem: true })),
    },
  ];
}

/**
 * Lets a row be written in its place as "condition && row": a condition that fails leaves false,
 * which is dropped here, and the order of the others stays.
 */
const rows = (...all: (DrawerMenuItem | false)[]): DrawerMenuItem[] => all.filter(row => row !== false);

/*
 * Maps the icon names that screens use to the components that draw them. General icons come from
 * Lucide, each through its own module path, and the rest from the neighbouring drawing modules for
 * brands, cards, controls, travel and wallet. `Icon` looks a name up here when it renders, and
 * passes size, colour and style on to the component it finds. The names are thus the contract with
 * the screens, while the drawing behind a name can be swapped in this one place. The import of
 * `Map` hides JavaScript's own `Map` in this module.
 */
import type { ComponentType } from 'react';
import ArrowDown from 'lucide-react-native/icons/arrow-down';
import ArrowLeft from 'lucide-react-native/icons/arrow-left';
import ArrowRight from 'lucide-react-native/icons/arrow-right';
import ArrowRightLeft from 'lucide-react-native/icons/arrow-right-left';
import Award from 'lucide-react-native/icons/award';
import BadgeCheck from 'lucide-react-native/icons/badge-check';
import Ban from 'lucide-react-native/icons/ban';
import BookText from 'lucide-react-native/icons/book-text';
import Building2 from 'lucide-react-native/icons/building-2';
import Calendar from 'lucide-react-native/icons/calendar';
import CalendarClock from 'lucide-react-native/icons/calendar-clock';
import CalendarDays from 'lucide-react-native/icons/calendar-days';
import Camera from 'lucide-react-native/icons/camera';
import Car from 'lucide-react-native/icons/car';
import CarFront from 'lucide-react-native/icons/car-front';
import Check from 'lucide-react-native/icons/check';
import ChevronDown from 'lucide-react-native/icons/chevron-down';
import ChevronLeft from 'lucide-react-native/icons/chevron-left';
import ChevronRight from 'lucide-react-native/icons/chevron-right';
import ChevronUp from 'lucide-react-native/icons/chevron-up';
import CircleCheck from 'lucide-react-native/icons/circle-check';
import CircleDollarSign from 'lucide-react-native/icons/circle-dollar-sign';
import CircleList from 'lucide-react-native/icons/circle-list';
import CirclePlus from 'lucide-react-native/icons/circle-plus';
import CircleQuestionMark from 'lucide-react-native/icons/circle-question-mark';
import Clock from 'lucide-react-native/icons/clock';
import Coins from 'lucide-react-native/icons/coins';
import CreditCard from 'lucide-react-native/icons/credit-card';
import ExternalLink from 'lucide-react-native/icons/external-link';
import Eye from 'lucide-react-native/icons/eye';
import EyeOff from 'lucide-react-native/icons/eye-off';
import Gem from 'lucide-react-native/icons/gem';
import Gift from 'lucide-react-native/icons/gift';
import House from 'lucide-react-native/icons/house';
import Info from 'lucide-react-native/icons/info';
import List from 'lucide-react-native/icons/list';
import LocateFixed from 'lucide-react-native/icons/locate-fixed';
import Lock from 'lucide-react-native/icons/lock';
import LogIn from 'lucide-react-native/icons/log-in';
import Luggage from 'lucide-react-native/icons/luggage';
import Mail from 'lucide-react-native/icons/mail';
import Map from 'lucide-react-native/icons/map';
import MapPin from 'lucide-react-native/icons/map-pin';
import MapPinHouse from 'lucide-react-native/icons/map-pin-house';
import Minus from 'lucide-react-native/icons/minus';
import Moon from 'lucide-react-native/icons/moon';
import Pencil from 'lucide-react-native/icons/pencil';
import Phone from 'lucide-react-native/icons/phone';
import Plane from 'lucide-react-native/icons/plane';
import Plug from 'lucide-react-native/icons/plug';
import Plus from 'lucide-react-native/icons/plus';
import ReceiptText from 'lucide-react-native/icons/receipt-text';
import Search from 'lucide-react-native/icons/search';
import Settings2 from 'lucide-react-native/icons/settings-2';
import ShieldCheck from 'lucide-react-native/icons/shield-check';
import Ship from 'lucide-react-native/icons/ship';
import Signpost from 'lucide-react-native/icons/signpost';
import SlidersHorizontal from 'lucide-react-native/icons/sliders-horizontal';
import Smartphone from 'lucide-react-native/icons/smartphone';
import Sparkles from 'lucide-react-native/icons/sparkles';
import StairsArrowUpRight from 'lucide-react-native/icons/stairs-arrow-up-right';
import Star from 'lucide-react-native/icons/star';
import SteeringWheel from 'lucide-react-native/icons/steering-wheel';
import Tag from 'lucide-react-native/icons/tag';
import TagX from 'lucide-react-native/icons/tag-x';
import TrainFront from 'lucide-react-native/icons/train-front';
import Trash2 from 'lucide-react-native/icons/trash-2';
import TriangleAlert from 'lucide-react-native/icons/triangle-alert';
import Trophy from 'lucide-react-native/icons/trophy';
import Truck from 'lucide-react-native/icons/truck';
import User from 'lucide-react-native/icons/user';
import X from 'lucide-react-native/icons/x';
import Zap from 'lucide-react-native/icons/zap';

import * as brands from './brands';
import * as cards from './cards';
import * as controls from './controls';
import * as travel from './travel';
import * as wallet from './wallet';
import { filled } from './drawing';
import type { IconDrawingProps } from './types';

/**
 * Several names may share a drawing: `search`, `search1` and `search2` look the same, as do
 * `password1` and `openEye`. A change to one entry leaves its twins as they are. `filled` makes a
 * new component with each call, so it is called here, once per entry; called during a render, it
 * would make React mount the icon afresh each time. The table has no type annotation on purpose of
 * inference: its exact keys become the icon names, where a record keyed by plain strings would let
 * any text pass. Entries from `artwork`, such as the cards and check boxes, ignore `color`.
 */
const drawings = {
  add: CirclePlus,
  afterHours: Moon,
  airport: Plane,
  androidWalletEn: wallet.walletEnglish,
  androidWalletEsEs: wallet.walletSpanish,
  androidWalletEsUs: wallet.walletAmericanSpanish,
  androidWalletFr: wallet.walletFrench,
  arrow1: ArrowRight,
  arrow3: LogIn,
  arrowDown: ArrowDown,
  back: ArrowLeft,
  billingCard: cards.paymentCard,
  book2: BookText,
  brandPellmark: brands.brandP,
  brandZorvi: brands.brandZ,
  calendar1: Calendar,
  calendar2: CalendarDays,
  camera: Camera,
  car: Car,
  car1: Car,
  car5: CarFront,
  card: CreditCard,
  cardAmex: cards.americanExpress,
  cardDiscover: cards.discover,
  cardMastercard: cards.mastercard,
  cardVisa: cards.visa,
  carotRight: ChevronRight,
  carWithDots: travel.arrivingCar,
  caution2: TriangleAlert,
  check1: BadgeCheck,
  check2: Check,
  check4: CircleCheck,
  checkboxChecked: controls.checkboxChecked,
  checkboxDisabled: controls.checkboxDisabled,
  checkboxError: controls.checkboxError,
  checkboxUnchecked: controls.checkboxUnchecked,
  chevronDown: ChevronDown,
  chevronLeft: ChevronLeft,
  chevronRight: ChevronRight,
  chevronUp: ChevronUp,
  city: Building2,
  cityLocation: Building2,
  clock: Clock,
  close: X,
  closedEye: EyeOff,
  decorativeKWide: brands.brandKWide,
  directionSign: Signpost,
  disclaimerInfo: Info,
  earnPoints: Coins,
  edit1: Pencil,
  electricPlug: Plug,
  envelope: Mail,
  exotics: Gem,
  externalLink: ExternalLink,
  filter3: SlidersHorizontal,
  filter4: Settings2,
  flash: Zap,
  flash1: filled(Zap),
  help: CircleQuestionMark,
  home: House,
  howTiersWork: StairsArrowUpRight,
  info: Info,
  information: Info,
  klogo: brands.brandK,
  kovaraColoredLogo: brands.kovaraLogo,
  kPlus: brands.brandKPlus,
  list: List,
  listCircle: CircleList,
  location10: MapPin,
  lock2: Lock,
  luggage1: Luggage,
  mail: Mail,
  map: Map,
  minus1: Minus,
  minus2: Minus,
  mobile4: Smartphone,
  numberOne: travel.numberOne,
  numberTwo: travel.numberTwo,
  openEye: Eye,
  passenger1: User,
  password1: Eye,
  password2: EyeOff,
  pellmarkColoredLogo: brands.pellmarkLogo,
  personLuggage: travel.personWithLuggage,
  phone: Phone,
  phone1: Phone,
  plus4: Plus,
  plus6: Plus,
  plus7: CirclePlus,
  port3: Ship,
  port4: Ship,
  preferred: BadgeCheck,
  priceTag: Tag,
  profileAddress: MapPinHouse,
  protection: ShieldCheck,
  radioDisabled: controls.radioDisabled,
  radioError: controls.radioError,
  radioSelected: controls.radioSelected,
  radioUnselected: controls.radioUnselected,
  receipt: ReceiptText,
  redeemPoints: Gift,
  rentalPickup: SteeringWheel,
  ribbon3: Award,
  search: Search,
  search1: Search,
  search2: Search,
  sendLocation: LocateFixed,
  soldOut: Ban,
  star1: filled(Star),
  star2: Sparkles,
  tagRipped: TagX,
  taxes: CircleDollarSign,
  train: TrainFront,
  transferPoints: ArrowRightLeft,
  transmission2: travel.gears,
  trophy: Trophy,
  truckLocation: Truck,
  update: CalendarClock,
  x2: X,
  x4: Trash2,
  x6: travel.clear,
  zorviColoredLogo: brands.zorviLogo,
};

/**
 * Taken from the table, so a new entry is a valid name at once, and removing one turns each typed
 * use of it into a compile error. That check ends with the types: a name that arrives as unchecked
 * data and isn't in the table finds no component, and React throws when `Icon` tries to render it.
 * The wider type of `icons` below makes the compiler check that each drawing accepts the common
 * props, and gives `Icon` one component type to render instead of a union of them all.
 */
export type IconName = keyof typeof drawings;

/** The drawing of every icon. */
export const icons: Record<IconName, ComponentType<IconDrawingProps>> = drawings;

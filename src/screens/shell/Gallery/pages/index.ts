import type { ComponentType, ReactNode } from 'react';

import { BarsPage } from './BarsPage';
import { ButtonsPage } from './ButtonsPage';
import { CalendarPage } from './CalendarPage';
import { CardsPage } from './CardsPage';
import { CheckboxesPage } from './CheckboxesPage';
import { DrawerPage } from './DrawerPage';
import { DropdownInputsPage } from './DropdownInputsPage';
import { FormPartsPage } from './FormPartsPage';
import { FormsPage } from './FormsPage';
import { IconsPage } from './IconsPage';
import { LicenceScannerPage } from './LicenceScannerPage';
import { LoadersPage } from './LoadersPage';
import { ModalsPage } from './ModalsPage';
import { NoticesPage } from './NoticesPage';
import { PaymentsPage } from './PaymentsPage';
import { PhoneAndPasswordPage } from './PhoneAndPasswordPage';
import { PickersPage } from './PickersPage';
import { RentalSummaryPage } from './RentalSummaryPage';
import { ScreenPage } from './ScreenPage';
import { SectionsPage } from './SectionsPage';
import { TextButtonsPage } from './TextButtonsPage';
import { TextInputsPage } from './TextInputsPage';
import { TextPage } from './TextPage';
import { TimePickerPage } from './TimePickerPage';
import { ToastsPage } from './ToastsPage';
import { WebViewsPage } from './WebViewsPage';

/** A page for each family of components, by its name in the address. */
export const pages: Record<string, ComponentType | undefined> = {
  bars: BarsPage,
  buttons: ButtonsPage,
  cards: CardsPage,
  checkboxes: CheckboxesPage,
  'dropdown-inputs': DropdownInputsPage,
  'form-parts': FormPartsPage,
  forms: FormsPage,
  icons: IconsPage,
  'licence-scanner': LicenceScannerPage,
  loaders: LoadersPage,
  modals: ModalsPage,
  notices: NoticesPage,
  payments: PaymentsPage,
  'phone-and-password': PhoneAndPasswordPage,
  pickers: PickersPage,
  'rental-summary': RentalSummaryPage,
  sections: SectionsPage,
  text: TextPage,
  'text-buttons': TextButtonsPage,
  'text-inputs': TextInputsPage,
  'web-views': WebViewsPage,
};

/** The same for what fills a screen. Each is a whole one, below the header that it gets. */
export const fullPages: Record<string, ComponentType<{ header: ReactNode }> | undefined> = {
  calendar: CalendarPage,
  drawer: DrawerPage,
  screen: ScreenPage,
  'time-picker': TimePickerPage,
  toasts: ToastsPage,
};

import type { ComponentType } from 'react';

import { BarsPage } from './BarsPage';
import { ButtonsPage } from './ButtonsPage';
import { CheckboxesPage } from './CheckboxesPage';
import { DropdownInputsPage } from './DropdownInputsPage';
import { IconsPage } from './IconsPage';
import { LoadersPage } from './LoadersPage';
import { ModalsPage } from './ModalsPage';
import { PhoneAndPasswordPage } from './PhoneAndPasswordPage';
import { PickersPage } from './PickersPage';
import { RentalSummaryPage } from './RentalSummaryPage';
import { TextButtonsPage } from './TextButtonsPage';
import { TextInputsPage } from './TextInputsPage';
import { TextPage } from './TextPage';
import { ToastsPage } from './ToastsPage';
import { WebViewsPage } from './WebViewsPage';

/** A page for each family of components, by its name in the address. */
export const pages: Record<string, ComponentType | undefined> = {
  bars: BarsPage,
  buttons: ButtonsPage,
  checkboxes: CheckboxesPage,
  'dropdown-inputs': DropdownInputsPage,
  icons: IconsPage,
  loaders: LoadersPage,
  modals: ModalsPage,
  'phone-and-password': PhoneAndPasswordPage,
  pickers: PickersPage,
  'rental-summary': RentalSummaryPage,
  text: TextPage,
  'text-buttons': TextButtonsPage,
  'text-inputs': TextInputsPage,
  toasts: ToastsPage,
  'web-views': WebViewsPage,
};

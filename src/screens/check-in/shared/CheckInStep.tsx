import type { ReactNode } from 'react';

import { backArrow } from '@/components/BackHeader';
import { Header, Screen } from '@/design-system';
import type { ScreenProps } from '@/design-system/components/screen';
import type { ModalId } from '@/foundation/constants';
import { tx } from '@/localization';
import { showModal } from '@/state/app-slices';
import { useIsModify, type StepRoute } from '../steps';
import { CheckInProgressBar } from './CheckInProgressBar/CheckInProgressBar';
import { ConfirmationModal, type ConfirmationModalProps } from './ConfirmationModal/ConfirmationModal';
import { EstimatedTotalDrawer } from './Footer/EstimatedTotalDrawer';
import { FooterButtons, type FooterButtonsProps } from './Footer/FooterButtons';

type ContentProps = Pick<
  ScreenProps,
  | 'children'
  | 'footer'
  | 'scrolls'
  | 'hasFields'
  | 'scrollRef'
  | 'scrollProps'
  | 'contentStyle'
  | 'onErrorClosed'
  | 'testID'
>;

export interface CheckInStepProps extends ContentProps {
  title: string;
  /** Where the screen stands in the check-in. Without it there is no progress bar. */
  step?: StepRoute;
  /** The modal that asks before somebody leaves. The screen need not mount it. */
  closeModalId: ModalId;
  /** What that modal tracks. */
  closeTracking?: Pick<
    ConfirmationModalProps,
    'trackAbandonAction' | 'trackResumeAction' | 'trackCallUsAction'
  >;
  /** Runs before that modal shows. */
  onClosePress?: () => void;
  /** Goes one screen back when absent. Null takes the arrow away. */
  onBackPress?: (() => void) | null;
  /** The buttons at the end. A screen with buttons of its own gives a `footer`. */
  buttons?: FooterButtonsProps;
  /** Puts the drawer with the estimated total above them, on steps that change the price. */
  hasDrawer?: boolean;
  /** All other modals of the screen. */
  modals?: ReactNode;
}

/** The frame of every step of a check-in. */
export function CheckInStep({
  title,
  step,
  closeModalId,
  closeTracking,
  onClosePress,
  onBackPress,
  buttons,
  hasDrawer = false,
  modals,
  footer,
  ...content
}: CheckInStepProps) {
  const isModify = useIsModify();
  const ownButtons = buttons && <FooterButtons isModify={isModify} exitModalId={closeModalId} {...buttons} />;
  return (
    <Screen
      {...content}
      header={
        <>
          <Header
            title={title}
            leftIconProps={onBackPress === null ? undefined : backArrow(onBackPress)}
            rightIconLabel={tx('standard_close_button')}
            onPressRightLabel={() => {
              onClosePress?.();
              showModal(closeModalId);
            }}
          />
          {step && <CheckInProgressBar step={step} />}
        </>
      }
      footer={hasDrawer ? undefined : (footer ?? ownButtons)}
      bottomBar={hasDrawer && <EstimatedTotalDrawer>{ownButtons}</EstimatedTotalDrawer>}
      modals={
        <>
          {modals}
          <ConfirmationModal id={closeModalId} {...closeTracking} />
        </>
      }
    />
  );
}

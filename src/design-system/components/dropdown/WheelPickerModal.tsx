import { useEffect, useEffectEvent, useRef, useState } from 'react';

import { withLayoutAnimation } from '@/hooks/withLayoutAnimation';

import { PickerSheet, type PickerSheetProps } from './PickerSheet';
import { Wheel, type WheelHandle, type WheelProps } from './Wheel';

export interface WheelPickerModalProps<Value>
  extends Pick<
    PickerSheetProps,
    'modalContainerStyle' | 'innerModalContainerStyle' | 'wheelHeaderStyle' | 'doneButtonStyle'
  > {
  isVisible?: boolean;
  /** Names what is chosen, since the sheet may cover the field. */
  title: string;
  wheelProps: WheelProps<Value>;
  /** Closes the sheet. The back key does what the button does. */
  onDonePress?: () => void;
}

/** A sheet at the bottom of the screen with a wheel to choose from. */
export function WheelPickerModal<Value>({ isVisible = false, ...picker }: WheelPickerModalProps<Value>) {
  return isVisible ? <OpenPicker {...picker} /> : null;
}

function OpenPicker<Value>({
  wheelProps,
  onDonePress,
  ...sheet
}: Omit<WheelPickerModalProps<Value>, 'isVisible'>) {
  const wheel = useRef<WheelHandle>(null);
  const rows = wheelProps.options?.map(({ label }) => label).join('\n');

  // Pressed while the wheel still turned: the caller first takes the row, and draws again, so that its newest handler
  // knows it.
  const [earlyPresses, setEarlyPresses] = useState(0);
  const finish = useEffectEvent(withLayoutAnimation(onDonePress));
  useEffect(() => {
    if (earlyPresses > 0) finish();
  }, [earlyPresses]);

  const handleDone = () => {
    if (wheel.current?.reportRowInBand()) setEarlyPresses(earlyPresses + 1);
    else withLayoutAnimation(onDonePress)();
  };
  return (
    <PickerSheet {...sheet} onDonePress={handleDone}>
      {/* A new list gets a new wheel, which starts on the choice and not where the old one stood. */}
      <Wheel key={rows} {...wheelProps} ref={wheel} />
    </PickerSheet>
  );
}

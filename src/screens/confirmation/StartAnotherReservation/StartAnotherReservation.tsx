/*
 * Draws a checkbox for each field of the finished booking that can be reused, with the items of a
 * field indented below it. The hook owns the fields, the selection and what the buttons do, while
 * this code only shows them and passes presses back. Continue hands over to the hook, and cancel
 * just goes back. When something can't be taken over, a modal explains it and its buttons call the
 * hook as well.
 */
import { Fragment } from 'react';
import { StyleSheet } from 'react-native';

import { Button, Checkbox, Modal, Screen, Text } from '@/design-system';
import { Padding, Spacing } from '@/design-system/theme';
import { ModalIds } from '@/foundation/constants';
import { tx } from '@/localization';
import { navigateBack } from '@/navigation';
import type { FieldId, ReusableField } from './reusable-fields';
import { useStartAnotherReservation } from './useStartAnotherReservation';

/**
 * Prefixes every test id of the page, so 'continueButton' becomes
 * 'StartAnotherRes_continueButton'. The modal's ids pass through it too.
 */
export const getTestIDFor = (name: string): string => `StartAnotherRes_${name}`;

/** Asks what of a booking the next one should take over. */
export function StartAnotherReservation() {
  const { fields, selectedFields, ...another } = useStartAnotherReservation();
  // The same selection and handler go to fields and items alike, since both are told apart by id
  // alone. Only one level of items is drawn.
  const row = { selectedFields, onPressCheckbox: another.onPressCheckbox };
  return (
    <Screen
      contentStyle={styles.content}
      footer={
        <>
          <Button
            label={tx('standard_continue_cta')}
            width="100%"
            onPress={() => void another.onPressContinue()}
            testID={getTestIDFor('continueButton')}
          />
          <Button
            variant="secondary"
            label={tx('cancel_button_title_key')}
            width="100%"
            onPress={() => navigateBack()}
            testID={getTestIDFor('discardButton')}
          />
        </>
      }
      modals={<RefusalModal onPress={() => void another.onPressErrorModalCTA()} />}
    >
      <Text variant="headingLg" accessibilityRole="header" testID={getTestIDFor('pageTitle')}>
        {tx('start_another_res_page_title')}
      </Text>
      {fields.map(field => (
        <Fragment key={field.id}>
          <CheckboxField field={field} {...row} />
          {field.items.map(item => (
            <CheckboxField key={item.id} isItem field={item} {...row} />
          ))}
        </Fragment>
      ))}
    </Screen>
  );
}

interface CheckboxFieldProps {
  field: ReusableField;
  /** It belongs to the field above. */
  isItem?: boolean;
  /**
   * The one source of the ticks: a checkbox keeps no state of its own, so a press shows only once
   * this list has changed.
   */
  selectedFields: readonly FieldId[];
  /**
   * Gets the id of the pressed box, whether field or item, and not its new status, so the receiver
   * must work out whether to tick or untick.
   */
  onPressCheckbox: (id: FieldId) => void;
}

const CheckboxField = ({ field, isItem, selectedFields, onPressCheckbox }: CheckboxFieldProps) => (
  <Checkbox
    title={tx(field.label)}
    status={selectedFields.includes(field.id) ? 'checked' : 'unchecked'}
    onPress={() => onPressCheckbox(field.id)}
    style={isItem && styles.item}
    testID={getTestIDFor(`${field.id}_checkbox`)}
  />
);

/** Says what can't be taken over. All ways out of it lead on with the rest. */
function RefusalModal({ onPress }: { onPress: () => void }) {
  // Used both to register the modal and to build its test ids. The close control and both buttons
  // share one handler, so a new way out needs the same handler to lead on.
  const id = ModalIds.anotherReservationErrorModal;
  return (
    <Modal.Root id={id}>
      <Modal.Close onPress={onPress} testID={getTestIDFor(`${id}_closeButton`)} />
      <Modal.Title closeIcon title={tx('alert_service_error_title')} testId={getTestIDFor(`${id}_title`)} />
      <Modal.Description testId={getTestIDFor(`${id}_body`)} />
      <Modal.Button
        label={tx('modal_default_confirmation_title')}
        onPress={onPress}
        testID={getTestIDFor(`${id}_closeCta`)}
      />
      <Modal.Button
        variant="secondary"
        label={tx('alert_okay_title')}
        onPress={onPress}
        testID={getTestIDFor(`${id}_okButton`)}
      />
    </Modal.Root>
  );
}

const styles = StyleSheet.create({
  content: { gap: Spacing.small, padding: Padding.xxSmall },
  item: { marginLeft: Spacing.medium },
});

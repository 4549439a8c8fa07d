import type { ReactNode } from 'react';
import { useFormState } from 'react-hook-form';

import { Button, Screen } from '@/design-system';
import { FormErrors } from '@/design-system/forms';
import { tx } from '@/localization';
import type { EnrollmentForm } from './useEnrollmentForm';
import type { KeyMap } from './useFormKeyMaps';

interface EnrollmentPageProps {
  header: ReactNode;
  form: Pick<EnrollmentForm, 'control' | 'scrollRef'>;
  errorToKeyMap: KeyMap;
  /** Of the button that leads on. */
  action: string;
  onPressAction: () => void;
  modals?: ReactNode;
  children: ReactNode;
}

/** A page of the enrolment with a form: what is wrong stands on top, what leads on at the bottom. */
export const EnrollmentPage = ({
  header,
  form,
  errorToKeyMap,
  action,
  onPressAction,
  modals,
  children,
}: EnrollmentPageProps) => (
  <Screen
    header={header}
    scrollRef={form.scrollRef}
    scrollProps={{ bounces: false }}
    footer={<Button label={action} width="100%" onPress={onPressAction} />}
    modals={modals}
  >
    <Errors control={form.control} scrollRef={form.scrollRef} errorToKeyMap={errorToKeyMap} />
    {children}
  </Screen>
);

/** Apart from the page, which would else be drawn again with each field that becomes right or wrong. */
function Errors({
  control,
  scrollRef,
  errorToKeyMap,
}: EnrollmentPageProps['form'] & Pick<EnrollmentPageProps, 'errorToKeyMap'>) {
  return (
    <FormErrors
      title={tx('enroll_field_validation_message')}
      errorToKeyMap={errorToKeyMap}
      formStates={useFormState({ control })}
      parentScrollViewRef={scrollRef}
    />
  );
}

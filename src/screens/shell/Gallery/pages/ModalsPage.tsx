/*
 * Lays out the modal in its main forms, each inside a reduced screen so that several can be seen
 * on one scrolling page. The first section holds two modals that wait for a ModalControl with
 * their id; the remaining sections force theirs visible and need no press. All parts are static:
 * the page keeps no state, and opening or closing goes through the ids alone.
 */
import type { ReactNode } from 'react';
import { useWindowDimensions, View } from 'react-native';

import { Button, IconButton, Modal, ModalControl, Screen } from '@/design-system';
import { Colors, IconSize, Spacing } from '@/design-system/theme';
import { ModalIds } from '@/foundation/constants';

import { Section } from '../Section';

/**
 * The space at the end matters, because longText.repeat(8) joins the copies directly and the
 * sentences would otherwise run together.
 */
const longText =
  'Bitte bringen Sie Ihren Führerschein und die Zahlungskarte mit, die auf den Namen des Hauptfahrers ausgestellt ist. ';

/**
 * Shows two ways to fill Modal.Root: signOut passes its parts as children, while callSupport
 * passes them as header, body and footer. A control and its modal find each other by id alone, so
 * two controls, a button and an icon, can open callSupport.
 */
export function ModalsPage() {
  // The footer of callSupport holds a control that opens signOut, so a second modal can be
  // requested while the first is showing. The close mark of signOut is wrapped in a control with
  // actionType 'close', whereas the close marks in the forced modals have no control around them.
  // In the full screen example, the flex: 1 view takes the spare height and pushes the button to
  // the bottom.
  return (
    <>
      <Section title="Opened by a press">
        <SmallScreen>
          <ModalControl id={ModalIds.signOut} actionType="open">
            <Button label="Sign out" width="100%" />
          </ModalControl>
          <ModalControl id={ModalIds.callSupport} actionType="open">
            <Button label="Call us" width="100%" variant="secondary" />
          </ModalControl>
          <ModalControl id={ModalIds.callSupport} actionType="open">
            <IconButton name="phone" size={IconSize.large} buttonAccessibilityLabel="Call us" />
          </ModalControl>

          <Modal.Root id={ModalIds.signOut}>
            <Modal.Title title="Sign out?" closeIcon />
            <ModalControl id={ModalIds.signOut} actionType="close">
              <Modal.Close />
            </ModalControl>
            <Modal.Description noFocus title="You can sign in again at any time." />
            <Modal.Button label="Call us instead" onPress={() => undefined} variant="secondary" />
          </Modal.Root>
          <Modal.Root
            id={ModalIds.callSupport}
            header={<Modal.Title title="Call us" />}
            body={<Modal.Description noFocus title="We are here day and night." />}
            footer={
              <>
                <ModalControl id={ModalIds.signOut} actionType="open">
                  <Modal.Button label="Sign out" />
                </ModalControl>
                <ModalControl id={ModalIds.callSupport}>
                  <Modal.Button label="Close" variant="secondary" />
                </ModalControl>
              </>
            }
          />
        </SmallScreen>
      </Section>

      <Section title="One button">
        <SmallScreen>
          <Modal.Root id="" forceVisible>
            <Modal.Title title="Something went wrong" />
            <Modal.Description noFocus title="Please try again in a moment." />
            <Modal.Button label="OK" />
          </Modal.Root>
        </SmallScreen>
      </Section>

      <Section title="Two buttons, long texts">
        <SmallScreen>
          <Modal.Root id="" forceVisible>
            <Modal.Title title="Möchten Sie die Änderungen an Ihrer Reservierung verwerfen?" closeIcon />
            <Modal.Close />
            <Modal.Header title="Zusätzliche Fahrerinformationen" />
            <Modal.SubHeader title="Altersbeschränkungen und Gebühren" />
            <Modal.Description noFocus leftIconProps={{ name: 'info' }} title={longText} />
            <Modal.Description title={longText.repeat(8)} />
            <Modal.Checkbox title="Diesen Hinweis nicht mehr anzeigen" status="checked" />
            <Modal.Button label="Reservierung wiederherstellen und fortfahren" />
            <Modal.Button label="Änderungen endgültig verwerfen" variant="secondary" />
          </Modal.Root>
        </SmallScreen>
      </Section>

      <Section title="Without a title">
        <SmallScreen>
          <Modal.Root id="" forceVisible>
            <Modal.Close noTitle />
            <Modal.Description noFocus title="Your receipt is on its way." textAlign="center" />
          </Modal.Root>
        </SmallScreen>
      </Section>

      <Section title="Full screen">
        <SmallScreen>
          <Modal.Root id="" forceVisible fullScreen>
            <Modal.Title title="Terms of use" closeIcon />
            <Modal.Close />
            <View style={{ flex: 1 }}>
              <Modal.Description noFocus title="The text takes the room between title and button." />
            </View>
            <Modal.Button label="Accept" loading />
          </Modal.Root>
        </SmallScreen>
      </Section>
    </>
  );
}

/** Low enough to stand among others. A modal fills the screen that holds it. */
function SmallScreen({ children }: { children: ReactNode }) {
  // Read through the hook, not once at load, so the height follows a rotation or a resized window.
  const { height } = useWindowDimensions();
  // The fixed height is what bounds the modal: a window 800 high gives a box of 640. Scrolling is
  // off inside it, so children have to fit or scroll by themselves.
  return (
    <View style={{ height: height * 0.8 }}>
      <Screen scrolls={false} backgroundColor={Colors.secondary8} contentStyle={{ gap: Spacing.xxSmall }}>
        {children}
      </Screen>
    </View>
  );
}

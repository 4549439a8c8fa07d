/*
 * Shows the containers that group content: reservation sections, accordions, arrow boxes, alert
 * banners and rendered HTML. Most of it is static, and the shared press handler does nothing. The
 * HTML is prepared once when the module loads, while its width is worked out on each render from
 * the window.
 */
import { useWindowDimensions } from 'react-native';

import { AlertBanner } from '@/components/AlertBanner/AlertBanner';
import { Text } from '@/design-system';
import { Accordion } from '@/design-system/components/accordion';
import { ArrowView } from '@/design-system/components/arrow-view';
import { addStyleForKWebView, KWebView } from '@/design-system/components/html-view';
import { ReservationSection, SectionContainer } from '@/design-system/components/sections';
import { TextLink } from '@/design-system/components/text-link';
import { Colors, Padding, Spacing } from '@/design-system/theme';
import { HTMLRenderTagStyles } from '@/foundation/constants';

import { Section } from '../Section';

/**
 * Mixes ordinary markup with content that tries to act: a script, an image with an error handler,
 * and a link with an intent scheme. The script and the handler would each set the document title
 * to 'It ran', so the title shows whether one was executed. The last two arguments give a style
 * rule and the tag it is meant for.
 */
const html = addStyleForKWebView(
  `<h1>Haftungsbeschränkung</h1>
  <p>Bring your <strong>driving licence</strong>. <a href="https://kovara.example/terms">All terms</a>.
  <a href="intent://pay">A link that nobody should follow</a></p>
  <ul><li>Glass</li><li>Tyres</li></ul>
  <script>document.title = 'It ran';</script>
  <img src="nowhere.png" onerror="document.title = 'It ran'">`,
  'color: #181918',
  'body',
);

/**
 * Shared by the texts on this page and spread into the style of Banner, so a change moves them
 * all. The HTML width uses Padding.xxSmall directly and has to be changed along with it.
 */
const padding = { padding: Padding.xxSmall };
const press = () => undefined;

export function SectionsPage() {
  // The HTML view gets this width less the padding on both sides: a window 390 wide with a padding
  // of 12 would leave 366. Reading it through the hook keeps the value current after a rotation.
  const { width } = useWindowDimensions();
  // The second reservation section is editable but has no onPress, which shows that combination
  // beside the complete one. The second arrow differs from the first in direction, position and
  // size.
  return (
    <>
      <ReservationSection title="VEHICLE" editable onPress={press}>
        <Text flexStyle={padding}>Kovara Mini or similar</Text>
      </ReservationSection>
      <ReservationSection title="ZUSÄTZLICHE FAHRERINNEN, FAHRER UND ALTERSBESCHRÄNKUNGEN" editable>
        <Text flexStyle={padding}>Keine</Text>
      </ReservationSection>
      <SectionContainer title="Payment method" titleTextProps={{ variant: 'bodyLgBold' }}>
        <Text flexStyle={padding}>
          We changed our terms. Read them <TextLink text="on our site" showIcon onClick={press} /> before you
          go on.
        </Text>
      </SectionContainer>
      <Accordion variant="base" title="I forgot my password" isChecked checkColor={Colors.primary1} expanded>
        <Text flexStyle={padding}>We send you a link.</Text>
      </Accordion>
      <Accordion variant="base" title="Ich habe meine E-Mail-Adresse oder meine Mitgliedsnummer vergessen">
        <Text flexStyle={padding}>Rufen Sie uns an.</Text>
      </Accordion>
      <Accordion title="Taxes and fees" price="£12.40" useLayoutAnimation>
        <Text flexStyle={padding}>VAT, 20 %</Text>
      </Accordion>
      <Section title="Arrows">
        <ArrowView borderColor={Colors.primary1} backgroundColor={Colors.primary5}>
          <Banner />
        </ArrowView>
        <ArrowView
          arrowUp
          translatePercent={75}
          size={12}
          borderColor={Colors.primary1}
          backgroundColor={Colors.primary5}
        >
          <Banner />
        </ArrowView>
        <AlertBanner>
          <Text flexStyle={padding}>You can check in now</Text>
        </AlertBanner>
        <AlertBanner backgroundColor={Colors.utilityAlert} arrowRightPosition={Spacing.small}>
          <Text flexStyle={padding}>One-way rental not supported.</Text>
        </AlertBanner>
      </Section>
      <Section title="HTML">
        <KWebView
          source={{ html }}
          contentWidth={width - 2 * Padding.xxSmall}
          tagsStyles={HTMLRenderTagStyles.extraInfo}
          enableCSSInlineProcessing
        />
      </Section>
    </>
  );
}

/**
 * Defined after its use, which works because SectionsPage reads it at render time, when the module
 * has finished loading. Its border and background repeat the colours passed to ArrowView, so that
 * arrow and box look like one shape; change them together.
 */
const Banner = () => (
  <Text
    flexStyle={{
      ...padding,
      width: '100%',
      borderWidth: 1,
      borderColor: Colors.primary1,
      backgroundColor: Colors.primary5,
    }}
  >
    Your promotion is applied
  </Text>
);

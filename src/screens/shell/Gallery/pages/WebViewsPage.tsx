/*
 * Shows the web view with one example at a time, and below it the same sample text inside a modal.
 * The buttons at the top choose the example by its name in `examples`, whose entry becomes the
 * props of the web view.
 */
import { useState } from 'react';
import { useWindowDimensions, View } from 'react-native';

import { Button, Modal, ModalControl, TextButton } from '@/design-system';
import { addStylesToHtml } from '@/design-system/components/leave-app-modal';
import { WebView, type WebViewProps } from '@/design-system/components/web-view';
import { Spacing } from '@/design-system/theme';
import { BrandSites } from '@/foundation/build-settings';
import { ModalIds, WebViewCssStyles, WebViewOptions } from '@/foundation/constants';

import { Section } from '../Section';

/**
 * Used twice: the "Text" example gets it with styles added, the modal as it stands. Each link is
 * of another kind: a page, a new window, a PDF, a mail address and a phone number.
 */
const text = `<h1>Terms of your rental</h1>
<p>Bring your driver's licence and the card that you <strong>booked</strong> with.</p>
<ul>
  <li><a href="${BrandSites.gb}/en/terms.html">All terms</a></li>
  <li><a href="${BrandSites.gb}/en/help/page-1.html" target="_blank">In a new window</a></li>
  <li><a href="${BrandSites.gb}/files/terms.pdf">As a document</a></li>
  <li><a href="mailto:help@kovara.example">Write to us</a></li>
  <li><a href="tel:+442079460000">Call us</a></li>
</ul>`;

/**
 * "Waiting" has neither an address nor a text to load. "Failing" uses the ending .invalid, which
 * is reserved so that no such host exists.
 */
const examples: Record<string, WebViewProps> = {
  Site: { uri: `${BrandSites.gb}/en/home.html` },
  Questions: { uri: `${BrandSites.gb}/en/help/faqs.html`, option: WebViewOptions.faq },
  Text: { html: addStylesToHtml(text, WebViewCssStyles.scrollingWebModal) },
  Waiting: {},
  Failing: { uri: 'https://nowhere.invalid/' },
};

export function WebViewsPage() {
  // The web view gets 0.7 of the window's height and the modal's section 0.8: in a window 800
  // high, that is 560 and 640.
  const { height } = useWindowDimensions();
  // Must be a key of `examples`. It is the key of the web view too, so another choice mounts a
  // fresh one instead of changing the props of the old, while a second press on the same button
  // loads nothing anew.
  const [example, setExample] = useState('Site');
  return (
    <>
      <View
        style={{
          flexDirection: 'row',
          flexWrap: 'wrap',
          justifyContent: 'space-evenly',
          gap: Spacing.nano,
          padding: Spacing.nano,
        }}
      >
        {Object.keys(examples).map(name => (
          <TextButton key={name} title={name} onPress={() => setExample(name)} />
        ))}
      </View>
      <View style={{ height: height * 0.7 }}>
        <WebView key={example} {...examples[example]} />
      </View>
      <Section title="In a modal">
        <View style={{ height: height * 0.8 }}>
          <ModalControl id={ModalIds.uciTermsModal} actionType="open">
            <Button label="Terms" width="100%" />
          </ModalControl>
          <Modal.Root id={ModalIds.uciTermsModal}>
            <Modal.Title title="Terms" closeIcon />
            <ModalControl id={ModalIds.uciTermsModal} actionType="close">
              <Modal.Close />
            </ModalControl>
            <Modal.WebView content={text} webViewStyle={{ height: 300 }} />
          </Modal.Root>
        </View>
      </Section>
    </>
  );
}

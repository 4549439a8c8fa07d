import { brandColor } from '../build-settings';

/** The kinds of page that a web view shows. Some of them get a script from `WebViewConstants` once they have loaded. */
export const WebViewOptions = {
  message: 'message',
  faq: 'faq',
  kPlusEnrollment: 'kPlusEnrollment',
  termsOfUse: 'terms',
  kPlusTermsAndConditions: 'kPlusTermsAndConditions',
  privacyPolicy: 'privacyPolicy',
  localAddendum: 'localAddendum',
  eSigTerms: 'eSigTerms',
  sendUsAppFeedback: 'sendUsAppFeedback',
  WsciPolicy: 'WsciPolicy',
  updateTermsAndConditions: 'updateTermsAndConditions',
  paymentMethod: 'paymentMethod',
  privacyPortal: 'privacyPortal',
} as const;

export type WebViewOption = (typeof WebViewOptions)[keyof typeof WebViewOptions];

export const WebViewConstants = {
  messageScript: `console.log('message'); true;`,
  faqScript: hide('#header, #content-container, .band .breadcrumb-band, .cf, .reserve-widget-band, .footer'),
  kPlusEnrollmentScript: hide(
    '#header, .band .breadcrumb-band, .breadcrumb nav, .reserve-widget-band, .footer',
  ),
  paymentMethodScript: addStyle('#hpp-body > .content, #profileBody, .content { height: 100% !important; }'),
  privacyPortalScript: `(() => {
    const viewport = document.createElement('meta');
    viewport.name = 'viewport';
    viewport.content = 'width=device-width, initial-scale=1, maximum-scale=1, user-scalable=no';
    document.head.appendChild(viewport);
  })(); true;`,
  /** The addresses that a web view with questions and answers may go to. */
  faqIncludes: '/help/faqs|/ayuda/faqs',
} as const;

const fontFile = `url('file:///android_asset/fonts/SourceSansPro-Regular.otf')`;
const appFont = 'font-family: SourceSansPro-Regular;';
const declareFont = `@font-face {
  ${appFont} font-style: normal;
  src: local('SourceSansPro-Regular'), ${fontFile} format('opentype');
}`;

/** For texts whose tags are not known: nothing in them gets the small letters of a page made for a wide screen. */
const anyText = `${declareFont}
body { font-size: 40px; ${appFont} }
h1, h2, h3 { font-size: 45px; }`;

const policyText = `${declareFont}
h1 { font-size: 45px; ${appFont} }
p, strong { font-size: 40px; ${appFont} }
span { font-size: 40px !important; }`;

const policyTextWithLists = `${policyText}
li { font-size: 40px; }`;

const sippPolicy = `p, li, span { font-size: 45px !important; }
h1 { font-size: 45px !important; font-family: SourceSansPro-Regular !important; }`;

/** Style sheets around the server's HTML, by what it tells. Sizes are those of a page that is not fitted to a phone. */
export const WebViewCssStyles = {
  kPlus: `@font-face { ${appFont} src: ${fontFile}; }
body { padding: 40px; }
h1 { font-size: 60px; ${appFont} }
h2 { font-size: 45px; ${appFont} }
p, li { font-size: 40px; ${appFont} }
table { width: 100%; }`,
  rentalTermsAndConditions: anyText,
  passengerTermsAndConditions: `${anyText}
p, li { font-size: 45px; }`,
  extraInfo: `${anyText}
p { line-height: 48px; font-size: 40px !important; ${appFont} }
span { font-size: 40px !important; }`,
  policyDetails: policyText,
  branchInfoModal: policyText,
  directionsFromTerminal: `${declareFont}
p { font-size: 40px; line-height: 48px; ${appFont} }
span { font-size: 40px !important; }`,
  checkinProtectionsDetails: policyText,
  vehicleExtras: policyText,
  selectedCheckinProtectionsDetails: `${policyText}
h1, p, strong, span { color: white; }`,
  /** No sheet but the style of one element. */
  dealsDescription: `font-size: 18px; ${appFont} line-height: 21.4px; padding-right: 20px;`,
  dealsTermsAndConditions: 'p, li { font-size: 40px; }',
  checkinPaymentInfoModal: policyTextWithLists,
  scrollingWebModal: policyTextWithLists,
  sippPolicy,
  sippPolicyAndroid: `${sippPolicy}
p { padding: 32px 32px 0 !important; }`,
} as const;

const allText = (fontSize: string) => ({
  h1: { fontSize },
  p: { fontSize },
  strong: { fontSize },
  span: { fontSize },
  li: { fontSize },
});

/** Styles by tag for the server's HTML where no web view shows it, by what it tells. */
export const HTMLRenderTagStyles = {
  checkinPaymentInfoModal: { ...allText('18px'), h1: { fontSize: '20px' } },
  extraInfo: {
    ...allText('14px'),
    a: { fontSize: '12px', color: brandColor, textDecorationLine: 'underline' },
  },
  inconspicuousDisclosure: { body: { fontSize: '12px', fontWeight: '700' } },
  regionMandatedCoverage: allText('20px'),
  productDisclosure: allText('12px'),
} as const;

function hide(selectors: string): string {
  return addStyle(`${selectors} { display: none !important; }`);
}

/** A script that ends with a value, as the web view wants it. */
function addStyle(rules: string): string {
  return `(() => {
    const style = document.createElement('style');
    style.textContent = ${JSON.stringify(rules)};
    document.body.appendChild(style);
  })(); true;`;
}

import { CONFIG } from '../config/config';
import { STATE } from '../constants';
import { inSession } from '../constants/state-paths';
import type { BrandSite, BrandSitesAnswer, ServiceMessage } from '../records';
import { getFormattedMessages, ReqError } from '../request/errors';
import { sendRequest } from '../request/send-request';
import { countryToDomain } from '../services/links';
import { tovoSessionServices } from '../services/session';
import type { State } from '../store/state';
import { readPlain, readStored } from '../store/state';
import type { Thunk } from '../store/types';

interface CrossBrandSettings {
  brand?: string;
  country?: string;
  /** Go there at once. True when absent. */
  doFormPost?: boolean;
  /** Take the member along. True when absent. */
  doSso?: boolean;
  legacy?: boolean;
  locale?: string;
  /** Put behind the address. */
  qs?: string;
}

/** Leads from the page to the site of another brand. */
export function crossBrandDeepLink({
  brand = CONFIG.BRAND,
  country = CONFIG.COUNTRY,
  doFormPost = true,
  doSso = true,
  legacy = false,
  locale = CONFIG.LOCALE,
  qs = '',
}: CrossBrandSettings = {}): Thunk<
  Promise<{ action: string; token: string; loyaltyType: string } | { messages: ServiceMessage[] }>
> {
  return async (_, getState) => {
    const loyaltyType = getLoyaltyType(getState());
    let url: string;
    try {
      const sites = await sendRequest(countryToDomain({ endpoint: { brand }, opts: { legacy } }));
      url = getDomainByCountryAndLocale(sites, country, locale.toLowerCase());
    } catch (error) {
      const message = error instanceof ReqError ? error.message : CONFIG.ERROR_DEFAULT;
      return { messages: getFormattedMessages(message, undefined) };
    }
    const token = doSso && loyaltyType ? await getEncryptedCredentials() : '';
    const action = url + qs;
    if (doFormPost) setFormAndSubmit(action, token, loyaltyType);
    return { action, token, loyaltyType };
  };
}

/** Empty for a guest. */
function getLoyaltyType(state: State): string {
  const session = readStored(state, STATE.SESSION);
  if (!session || readPlain(session, inSession('tovo.logged_in')) !== true) return '';
  return readPlain(session, inSession('prax.profile.profile.basic_profile.loyalty_data.loyalty_code')) || '';
}

/** Throws when the brand has no site for the country. */
function getDomainByCountryAndLocale(answer: BrandSitesAnswer, country: string, locale: string): string {
  const table = Array.isArray(answer) ? mapLegacyFormat(answer) : answer;
  const sites = table[country] ?? {};
  const all = Object.values(sites);
  const site = sites[locale] ?? all.find(({ is_default }) => is_default === true) ?? all[0];
  if (!site?.url) throw new Error(`There is no site for ${country}.`);
  return site.url;
}

/** The first site of a country is its default, and the first for a locale counts. */
function mapLegacyFormat(entries: Extract<BrandSitesAnswer, unknown[]>) {
  const table: Record<string, Record<string, BrandSite>> = {};
  for (const { countryCode, locale, url } of entries) {
    const sites = (table[countryCode] ??= {});
    sites[locale?.toLowerCase() ?? ''] ??= { url, is_default: Object.keys(sites).length === 0 };
  }
  return table;
}

/** The member's sign-on token. Without one the other site asks for a sign-in. */
async function getEncryptedCredentials(): Promise<string> {
  try {
    return (await sendRequest(tovoSessionServices.token())).sc || '';
  } catch {
    return '';
  }
}

/** The page leaves for the other site. The token goes over encrypted lines only. */
function setFormAndSubmit(action: string, token: string, loyaltyType: string): void {
  const form = document.querySelector<HTMLFormElement>('#sso-form') ?? addForm();
  setHiddenInput(form, 'authToken', token);
  setHiddenInput(form, 'loyaltyType', loyaltyType);
  form.action = `https://${action.replace(/^https?:\/\//i, '')}`;
  form.submit();
}

function addForm(): HTMLFormElement {
  const form = document.createElement('form');
  form.id = 'sso-form';
  form.method = 'POST';
  document.body.append(form);
  return form;
}

function setHiddenInput(form: HTMLFormElement, name: string, value: string): void {
  let input = form.querySelector<HTMLInputElement>(`[name="${name}"]`);
  if (!input) {
    input = document.createElement('input');
    input.type = 'hidden';
    input.name = name;
    form.append(input);
  }
  input.value = value;
}

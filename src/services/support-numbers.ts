import { setNuviState } from '@/client-library/actions/nuvi-state';
import type { SupportContacts, SupportPhoneType } from '@/client-library/records';
import { FALLBACK_SUPPORT_NUMBER } from '@/foundation/build-settings';
import { isRecord } from '@/foundation/json';
import { getRegionCode } from '@/foundation/locale';
import { getStorageString, readStoredJson, setStorageString } from '@/foundation/storage';
import { globalDispatch, globalState } from '@/state/global-store';
import { below, key } from '@/state/selecting';
import { selectSupportContactsByRegion } from '@/state/selectors/support';
import { fetchSupportContact } from './calls/content';
import { defaultCatcher } from './errors';
import { inTime } from './in-time';
import { questionOfCountry } from './open-question';

/** Where the numbers of the user's country are kept, as JSON. */
const ENTRY = 'supportContacts';

interface KeptContacts {
  region: string;
  contacts: SupportContacts;
}

/** Loads whom to call in the user's country, unless the server has said so already. The phone keeps the answer. */
export const loadSupportContacts = questionOfCountry(async (region, options) => {
  const { support_phone_numbers, terms_url, privacy_policy_url } = await fetchSupportContact(
    false,
    region,
    options,
  );
  // A late answer must not take the place of that of a newer country.
  if (region !== getRegionCode()) return;
  const contacts = { support_phone_numbers, terms_url, privacy_policy_url };
  setStorageString(ENTRY, JSON.stringify({ region, contacts } satisfies KeptContacts));
});

/** At the start the last numbers hold, until the new ones have come. Those of another country never do. */
export function takeKeptSupportContacts(): void {
  const kept = readStoredJson(ENTRY, getStorageString(ENTRY), isKept);
  if (kept?.region !== getRegionCode()) return;
  globalDispatch(setNuviState(below(key('nuvi.tovo.content.support.contact'), kept.region), kept.contacts));
}

/** For who wants to call before any number is known: the server is asked first, and at last there is a number for all. */
export async function findSupportNumber(phoneType: SupportPhoneType): Promise<string> {
  const find = () => {
    const numberOf = (type: SupportPhoneType) =>
      selectSupportContactsByRegion(getRegionCode(), type)(globalState());
    return numberOf(phoneType) || numberOf('CONTACT_US');
  };
  if (!find())
    await inTime(
      loadSupportContacts({ skipShowNetworkErrorModal: true }).catch(defaultCatcher('whom to call')),
      undefined,
    );
  return find() || FALLBACK_SUPPORT_NUMBER;
}

const isKept = (value: unknown): value is KeptContacts =>
  isRecord(value) &&
  typeof value.region === 'string' &&
  isRecord(value.contacts) &&
  Array.isArray(value.contacts.support_phone_numbers) &&
  value.contacts.support_phone_numbers.every(isRecord);

/*
 * Checks a reported phone event and returns it with data of the shape that belongs to it. The
 * facility and the event name together pick a reader from a table, and that reader checks the
 * data. Unknown pairs end in an error with status 400.
 */
import type { PhoneEvents } from '../../src/platform/simulated-phone/record';
import type { Reader } from '../core/body';
import { list, oneOf, optional, read, record, text } from '../core/body';
import { HttpError } from '../core/call';
import { sampleLicenses } from './barcode';

/** Something that the phone reports by itself. */
interface PhoneEvent {
  facility: string;
  event: string;
  data: object;
}

/**
 * Mapped from `PhoneEvents`, so an event added there without a reader here fails to compile, as
 * does a reader with the wrong result.
 */
type Readers = {
  [Facility in keyof PhoneEvents]: {
    [Event in keyof PhoneEvents[Facility]]: Reader<PhoneEvents[Facility][Event]>;
  };
};

const consentStatus: Reader<-1 | 0 | 1> = (value, name) => {
  if (value !== -1 && value !== 0 && value !== 1) throw new HttpError(400, `${name} is not -1, 0 or 1.`);
  return value;
};

const events: Readers = {
  app: {
    state: record({ value: oneOf('active', 'inactive', 'background') }),
    back: record({}),
    link: record({ url: text }),
  },
  notifications: { press: record({ id: text, action: optional(text) }) },
  geofences: { tap: record({ id: text }) },
  camera: {
    // Reads the same value up to twice: first for a sample's name, and only without one for a list
    // of codes. With `sample: 'NY'` the stored licence becomes the single PDF417 code.
    scan: (value, name) => {
      const { sample } = record({ sample: optional(oneOf('NY', 'ON')) })(value, name);
      return sample
        ? { codes: [{ type: 'PDF417', data: sampleLicenses[sample] }] }
        : record({ codes: list(record({ type: text, data: text })) })(value, name);
    },
  },
  consent: { change: record({ category: text, status: consentStatus }) },
  replay: { session: record({ cookie: text, user: text, url: text }) },
};

export function readPhoneEvent(body: unknown): PhoneEvent {
  const { facility, event } = read(body, { facility: text, event: text });
  // The names arrive as free text, hence the cast to a table with string keys. An unknown facility
  // or event gives undefined, which is refused below.
  const reader = (events as Record<string, Record<string, Reader<object>>>)[facility]?.[event];
  if (!reader) throw new HttpError(400, `The phone reports no ${facility}.${event}.`);
  // Data may be left out: `app.back` then reads an empty record.
  const { data = {} } = body as { data?: unknown };
  return { facility, event, data: reader(data, 'data') };
}

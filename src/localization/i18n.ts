export type Texts = Readonly<Record<string, string>>;
/** The keys of any of several sections. */
export type KeyOf<Section> = Section extends unknown ? keyof Section : never;
export type TextParameters = Readonly<Record<string, string | number | null | undefined>>;

const placeholder = /#\{([^}]+)\}/g;

/** Screens cut a text at the brackets to put an element of their own between the two halves. */
const noValue = '[missing value]';

let installed: { tag: string; texts: Texts } | undefined;

/** The texts in force. There are none until start-up has installed a dictionary. */
export const i18n = {
  install(tag: string, texts: Texts): void {
    installed = { tag, texts };
  },

  /** The language tag of the installed texts. */
  tag: () => installed?.tag,

  texts: (): Texts => installed?.texts ?? {},

  /** The text of the key, else the default text, with the placeholders of either filled in. */
  lookUp(key: string, defaultText: string, parameters: TextParameters = {}): string {
    const text = installed?.texts[key];
    return fill(typeof text === 'string' ? text : defaultText, parameters);
  },
};

// One pass with a replacer function: what a value holds, such as "$$$" or "#{name}", must come out unchanged.
function fill(text: string, parameters: TextParameters): string {
  return text.replace(placeholder, (_, name: string) => String(parameters[name] ?? noValue));
}

import { cloneElement, isValidElement, type ReactElement } from 'react';

import type { TextKey } from './dictionaries';
import { i18n, type TextParameters, type Texts } from './i18n';

export type TextPiece = string | ReactElement;
export type TextComponents = Readonly<Record<string, TextPiece | (() => ReactElement)>>;

/** Finished texts by key, as they were first made, values included. */
export const translationsCache = new Map<string, string>();

/**
 * The text of a key in the user's language.
 *
 * The finished text is kept under its key alone. Where the parameters can differ from call to call (names, dates,
 * amounts), set `skipCache`. A key that the dictionaries don't hold needs a fallback text.
 */
export function tx(
  key: TextKey,
  fallback?: string | null,
  parameters?: TextParameters,
  skipCache?: boolean,
): string;
export function tx(
  key: string,
  fallback: string | null | undefined,
  parameters?: TextParameters,
  skipCache?: boolean,
): string;
export function tx(
  key: string,
  fallback?: string | null,
  parameters?: TextParameters,
  skipCache = false,
): string {
  const cached = skipCache ? undefined : translationsCache.get(key);
  if (cached) return cached;

  const notFound = `No Translation Found for ${key}`;
  const text = i18n.lookUp(key, fallback || notFound, parameters);
  if (!skipCache && text !== notFound) translationsCache.set(key, text);
  return text;
}

/**
 * Like `tx`, for texts with a link or another element in the middle: an element, or a function that makes one,
 * takes its placeholder's place, and the pieces come back in order. Without an element it is a plain text.
 */
export function txWithComponents(
  key: TextKey,
  fallback?: string | null,
  parameters?: TextComponents,
  skipCache?: boolean,
): string | TextPiece[];
export function txWithComponents(
  key: string,
  fallback: string | null | undefined,
  parameters?: TextComponents,
  skipCache?: boolean,
): string | TextPiece[];
export function txWithComponents(
  key: string,
  fallback?: string | null,
  parameters: TextComponents = {},
  skipCache = false,
): string | TextPiece[] {
  const components = new Map<string, ReactElement | (() => ReactElement)>();
  const values: Record<string, string> = {};
  for (const [name, value] of Object.entries(parameters)) {
    if (typeof value === 'string') values[name] = value;
    else if (typeof value === 'function' || isValidElement(value)) {
      components.set(`@@${name}@@`, value);
      values[name] = `@@${name}@@`;
    }
  }

  const text = tx(key, fallback, values, skipCache);
  if (components.size === 0) return text;

  return text
    .split(/(@@\w+@@)/)
    .filter(piece => piece !== '')
    .map((piece, index) => {
      const component = components.get(piece);
      if (!component) return piece;
      const element = typeof component === 'function' ? component() : component;
      // The pieces are drawn as a list, whose elements need keys.
      return element.key === null ? cloneElement(element, { key: index }) : element;
    });
}

/** The installed dictionary. */
export const getTranslations = (): Texts => i18n.texts();

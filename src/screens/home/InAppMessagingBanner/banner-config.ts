import type { ColorValue, TextStyle } from 'react-native';

import { icons, type IconName } from '@/design-system';
import { Colors } from '@/design-system/theme';
import { client } from '@/foundation/feature-flags';
import { getLanguageTag, getRegionCode } from '@/foundation/locale';
import { isArray } from '@/foundation/values';

/** Lists all notices that are or were live. */
export const BANNER_FLAG = 'kma-messaging-banner';

type ByLanguage = Partial<Record<string, string>>;

/** A text under language tags such as "en_US". */
export interface BannerTextBlock {
  [languageTag: string]: string | BannerTextStyle | undefined;
  style?: BannerTextStyle;
}

interface BannerTextStyle {
  color?: string;
  font_weight?: TextStyle['fontWeight'];
}

/** A notice as it is published. Whoever writes it may leave out anything. */
export interface MessagingBannerConfig {
  /** The lowest one goes first. */
  id?: number;
  banner_enabled?: boolean;
  supported_country_iso2_codes?: string[];
  icon_name?: string;
  icon_field_color?: string;
  banner?: {
    background?: { color?: string };
    border?: { color?: string };
    content?: {
      title?: { text?: BannerTextBlock };
      description?: { text?: BannerTextBlock };
      /** A link behind the description. */
      learn_more?: { text?: BannerTextBlock; url?: ByLanguage };
    };
  };
}

interface BannerTextLook {
  color: ColorValue;
  fontWeight: TextStyle['fontWeight'];
}

export interface ActiveBannerStyles {
  banner: { backgroundColor: ColorValue; borderColor?: ColorValue };
  title: BannerTextLook;
  description: BannerTextLook;
  learnMoreLink: BannerTextLook;
  icon: { name: IconName; color: ColorValue };
}

/**
 * The first of the live notices. Fails when the list can't be read. The country is no matter here: a notice for another
 * one hides all behind it.
 */
export async function getActiveBannerConfig(): Promise<MessagingBannerConfig | undefined> {
  const entries = client.readFlag(BANNER_FLAG) ?? [];
  if (!isArray(entries)) throw new Error('The notices are no list.');
  let first: MessagingBannerConfig | undefined;
  for (const entry of entries as MessagingBannerConfig[]) {
    const isLive = entry.banner_enabled && getTextContent(entry.banner?.content?.description?.text) !== '';
    if (isLive && (!first || Number(entry.id) < Number(first.id))) first = entry;
  }
  return first;
}

export function isSupportedBannerLocale({ supported_country_iso2_codes: codes }: MessagingBannerConfig) {
  const region = getRegionCode();
  return [region.toUpperCase(), region.toLowerCase()].some(code => codes?.includes(code) === true);
}

/** In the user's language, else in American English. A text that is there but empty stays empty. */
export function getTextContent(block: BannerTextBlock | undefined): string {
  const text = block?.[getLanguageTag()] ?? block?.en_US;
  return typeof text === 'string' ? text : '';
}

/** Without colours of its own a notice looks like an error. */
export function getActiveBannerStyles(entry: MessagingBannerConfig): ActiveBannerStyles {
  const { icon_name, icon_field_color, banner } = entry;
  const { title, description, learn_more } = banner?.content ?? {};
  return {
    banner: {
      backgroundColor: banner?.background?.color ?? Colors.utilityErrorWithTransparency,
      borderColor: banner?.border?.color,
    },
    title: lookOf(title?.text, 'bold'),
    description: lookOf(description?.text, 'normal'),
    learnMoreLink: lookOf(learn_more?.text, 'bold'),
    icon: {
      name: isIconName(icon_name) ? icon_name : 'caution2',
      color: icon_field_color ?? Colors.utilityError,
    },
  };
}

const lookOf = (block: BannerTextBlock | undefined, fontWeight: TextStyle['fontWeight']): BannerTextLook => ({
  color: block?.style?.color ?? Colors.utilityError,
  fontWeight: block?.style?.font_weight ?? fontWeight,
});

const isIconName = (name: string | undefined): name is IconName =>
  name !== undefined && Object.hasOwn(icons, name);

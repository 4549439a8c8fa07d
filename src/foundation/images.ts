import type { CardType, ImageTemplate } from '@/client-library/records';

/** Pictures of a vehicle by view, such as "SideProfile". */
type ImageTemplates = Readonly<Record<string, ImageTemplate | undefined>>;

const DEFAULT_WIDTH = 768;

/** The width nearest to the wanted one; of two as near, the first. */
export function getCarClassImageWidth(
  widths: readonly number[] | null | undefined,
  targetWidth: number,
): number {
  const distance = (width: number) => Math.abs(width - targetWidth);
  const [first = DEFAULT_WIDTH, ...others] = widths ?? [];
  return others.reduce((best, width) => (distance(width) < distance(best) ? width : best), first);
}

/** The best quality there is. */
export function getCarClassImageQuality(qualities: readonly string[]): 'high' | 'medium' | 'low' {
  if (qualities.includes('high')) return 'high';
  return qualities.includes('medium') ? 'medium' : 'low';
}

// Each gives an empty text for a picture that the server describes only in part.
export const formatCarClassImageUrl = (
  targetWidth: number,
  view: string,
  images: ImageTemplates | null | undefined,
): string => toUrl(images?.[view], targetWidth);
export const formattedImage = (images: ImageTemplates | null | undefined): string =>
  formatCarClassImageUrl(DEFAULT_WIDTH, 'SideProfile', images);
export const formattedCarImage = (image: ImageTemplate | null | undefined): string =>
  toUrl(image, DEFAULT_WIDTH);

/** Of a deal's pictures by width, the smallest that is wide enough. */
export function getImageUrl(
  images: Readonly<Record<string, string>> | null | undefined,
  minimumWidth: number,
): string | undefined {
  if (!images) return '';
  const wideEnough = Object.keys(images)
    .map(Number)
    .filter(width => width >= minimumWidth);
  return images[wideEnough.length > 0 ? Math.min(...wideEnough) : 480];
}

type CardIconName = 'cardVisa' | 'cardMastercard' | 'cardAmex' | 'cardDiscover' | 'billingCard';

const cardIcons: Record<CardType, CardIconName> = {
  VISA: 'cardVisa',
  MASTERCARD: 'cardMastercard',
  AMERICAN_EXPRESS: 'cardAmex',
  DISCOVER: 'cardDiscover',
};

export const getCreditCardImage = (cardType?: string | null): CardIconName =>
  Object.hasOwn(cardIcons, cardType ?? '') ? cardIcons[cardType as CardType] : 'billingCard';

function toUrl(image: ImageTemplate | null | undefined, targetWidth: number): string {
  const { path, supported_widths: widths, supported_qualities: qualities } = image ?? {};
  if (!path || !widths?.length || !qualities?.length) return '';
  // Some answers write the widths as texts.
  const width = getCarClassImageWidth(widths.map(Number), targetWidth);
  return path.replace('{quality}', getCarClassImageQuality(qualities)).replace('{width}', String(width));
}

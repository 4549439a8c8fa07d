// Filled next.
import type { ImageTemplate } from '@/client-library/records';
import { unfilled } from './unfilled';

/** Pictures of a vehicle by view, such as "SideProfile". */
export type ImageTemplates = Readonly<Record<string, ImageTemplate | undefined>>;

/** The width nearest to the wanted one. */
export const getCarClassImageWidth: (
  widths: readonly number[] | null | undefined,
  targetWidth: number,
) => number = unfilled();
/** The best quality there is. */
export const getCarClassImageQuality: (qualities: readonly string[]) => 'high' | 'medium' | 'low' =
  unfilled();

// Each gives an empty text for a picture that the server describes only in part.
export const formatCarClassImageUrl: (
  targetWidth: number,
  view: string,
  images: ImageTemplates | null | undefined,
) => string = unfilled();
export const formattedImage: (images: ImageTemplates | null | undefined) => string = unfilled();
export const formattedCarImage: (image: ImageTemplate | null | undefined) => string = unfilled();

/** Of a deal's pictures by width, the smallest that is wide enough. */
export const getImageUrl: (
  images: Readonly<Record<string, string>> | null | undefined,
  minimumWidth: number,
) => string | undefined = unfilled();

export type CardIconName = 'cardVisa' | 'cardMastercard' | 'cardAmex' | 'cardDiscover' | 'billingCard';

export const getCreditCardImage: (cardType?: string | null) => CardIconName = unfilled();

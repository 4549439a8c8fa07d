import { getAEMUrl } from './environments';

/** The address of a region's deals file: whether it has deals, or, for a language, the deals themselves. */
export function getDealsEndpoint(region: string, language?: string): string {
  const name = ['deals', region.toUpperCase(), language?.toLowerCase(), 'json'].filter(Boolean).join('.');
  return `${getAEMUrl()}/${name}`;
}

import type { Request } from 'express';

export async function readText(request: Request): Promise<string> {
  const chunks: Buffer[] = [];
  for await (const chunk of request) chunks.push(chunk as Buffer);
  return Buffer.concat(chunks).toString();
}

/** The record or list that a JSON text holds; nothing when it holds neither. */
export function parseJson(text: string): object | undefined {
  try {
    const value: unknown = JSON.parse(text);
    return typeof value === 'object' && value !== null ? value : undefined;
  } catch {
    return undefined;
  }
}

/** The members of the query; of one that comes twice the last counts. */
export function readQuery(request: Request): Record<string, string> {
  return Object.fromEntries(new URL(request.url, 'http://sandbox').searchParams);
}

export function readCookie(request: Request, name: string): string | undefined {
  const cookies = (request.headers.cookie ?? '').split(/; */);
  const found = cookies.find(cookie => cookie.startsWith(`${name}=`));
  return found && decodeURIComponent(found.slice(name.length + 1));
}

import type { IncomingMessage } from 'node:http';

const HERE = ['127.0.0.1', 'localhost'];
const hostOf = (url: string): URL | null => {
  const host = URL.canParse(url) ? new URL(url) : null;
  return host && HERE.includes(host.hostname) ? host : null;
};

/**
 * Whether a page of this server asks, or no page at all. The port is that of the pages. `site` is the address of a web server before
 * it, whose pages may ask as well.
 */
export function isFromHere({ headers }: Pick<IncomingMessage, 'headers'>, port: number, site?: URL): boolean {
  const host = `http://${headers.host}`;
  if (site && URL.canParse(host) && new URL(host).hostname === site.hostname)
    return headers.origin === undefined || headers.origin === site.origin;
  if (!hostOf(host)) return false;
  if (headers.origin === undefined) return true;
  const page = hostOf(headers.origin);
  return !!page && Number(page.port || 80) === port;
}

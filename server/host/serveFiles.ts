import { createReadStream } from 'node:fs';
import { readFile, stat } from 'node:fs/promises';
import type { IncomingMessage, ServerResponse } from 'node:http';
import { extname, join, resolve, sep } from 'node:path';
import { pipeline } from 'node:stream/promises';
import { promisify } from 'node:util';
import { brotliCompress, constants, gzip } from 'node:zlib';

/** Answers a request, or says false and leaves it to the next. */
export type Handler = (request: IncomingMessage, response: ServerResponse) => boolean | Promise<boolean>;

const TYPES: Readonly<Record<string, string>> = {
  '.html': 'text/html; charset=utf-8',
  '.js': 'text/javascript; charset=utf-8',
  '.css': 'text/css; charset=utf-8',
  '.json': 'application/json',
  '.txt': 'text/plain; charset=utf-8',
  '.proto': 'text/plain; charset=utf-8',
  '.png': 'image/png',
  '.jpg': 'image/jpeg',
  '.webp': 'image/webp',
  '.svg': 'image/svg+xml',
  '.mp3': 'audio/mpeg',
  '.ogg': 'audio/ogg',
  '.wav': 'audio/wav',
  '.ttf': 'font/ttf',
  '.woff2': 'font/woff2',
};

const HASHED = /^v=\w{8}/;
/** What becomes much smaller on its way. */
const PACKED = /^(text|image\/svg)|json$/;
const BROTLI = { params: { [constants.BROTLI_PARAM_QUALITY]: 10 } };
/** Best first. */
const packers: Readonly<Record<string, (file: Buffer) => Promise<Buffer>>> = {
  br: (file) => promisify(brotliCompress)(file, BROTLI),
  gzip: promisify(gzip),
};

/** The files of a folder, under the addresses that begin with `prefix`. `make` may first make the one that is asked for. */
export function serveFiles(prefix: string, folder: string, make?: (file: string) => Promise<void>): Handler {
  const root = resolve(folder);
  const packed = new Map<string, Promise<Buffer>>();
  return async ({ method, url = '/', headers }, response) => {
    if (method !== 'GET' && method !== 'HEAD') return false;
    const [path, query = ''] = url.split('?', 2);
    if (!path.startsWith(prefix)) return false;
    const file = fileOf(root, path.slice(prefix.length));
    if (!file) return false;
    await make?.(file);
    const info = await stat(file).catch(() => null);
    if (!info?.isFile()) return false;
    const type = TYPES[extname(file)] ?? 'application/octet-stream';
    const head = {
      'Content-Type': type,
      // A version in the address changes with the file. Short ones are written by hand, and stay.
      'Cache-Control': HASHED.test(query) ? 'max-age=31536000, immutable' : 'no-cache',
    };
    const accepted = `${headers['accept-encoding']}`.split(/\W+/);
    const packing = PACKED.test(type) && Object.keys(packers).find((name) => accepted.includes(name));
    if (packing) {
      const key = `${file} ${info.mtimeMs} ${packing}`;
      if (!packed.has(key)) packed.set(key, readFile(file).then(packers[packing]));
      const body = await packed.get(key)!;
      response.writeHead(200, { ...head, 'Content-Encoding': packing, 'Content-Length': body.length });
      response.end(method === 'HEAD' ? undefined : body);
      return true;
    }
    response.writeHead(200, { ...head, 'Content-Length': info.size });
    if (method === 'HEAD') response.end();
    // Who goes away in the middle needs no answer.
    else await pipeline(createReadStream(file), response).catch(() => {});
    return true;
  };
}

/** Null for what lies outside the folder. */
function fileOf(root: string, path: string): string | null {
  try {
    const name = decodeURIComponent(path);
    const file = join(root, name === '' || name.endsWith('/') ? `${name}index.html` : name);
    return file.startsWith(root + sep) ? file : null;
  } catch {
    return null;
  }
}

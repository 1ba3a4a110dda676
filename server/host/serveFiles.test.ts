import { mkdirSync, mkdtempSync, writeFileSync } from 'node:fs';
import { request } from 'node:http';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { afterAll, expect, test } from 'vitest';
import { listen, portOf } from './listen';
import { serveFiles } from './serveFiles';

const folder = mkdtempSync(join(tmpdir(), 'served-'));
mkdirSync(join(folder, 'site/部'), { recursive: true });
for (const file of ['secret.txt', 'site/index.html', 'site/部/a b.txt', 'site2.txt'])
  writeFileSync(join(folder, file), file);
const server = await listen(0, [serveFiles('/', join(folder, 'site'))]);
afterAll(() => void server.close());

/** The address goes out as it is: browsers would tidy it. */
const get = (path: string): Promise<string | number> =>
  new Promise((done, fail) => {
    request({ port: portOf(server), path }, async (response) => {
      const parts = await response.toArray();
      done(response.statusCode === 200 ? parts.join('') : response.statusCode!);
    })
      .on('error', fail)
      .end();
  });

test.each([
  ['/', 'site/index.html'],
  ['/?v=1', 'site/index.html'],
  ['/%E9%83%A8/a%20b.txt', 'site/部/a b.txt'],
  ['/../secret.txt', 404],
  ['/..%2fsecret.txt', 404],
  ['/%2e%2e/%2e%2e/secret.txt', 404],
  ['/../site2.txt', 404],
  ['/%E9%83%A8', 404],
  ['/%zz', 404],
  ['/a%00b', 404],
])('%s gives %s', async (path, answer) => {
  expect(await get(path)).toBe(answer);
});

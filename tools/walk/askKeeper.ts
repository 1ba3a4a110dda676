import { fork } from 'node:child_process';
import { once } from 'node:events';
import { existsSync, openSync, readFileSync, writeFileSync } from 'node:fs';
import type { IncomingMessage } from 'node:http';
import { get } from 'node:http';
import { Notice } from '../Notice';
import { stampOf } from '../stampOf';

/** What the keeper itself consists of: of another state there is another one, and the old one ends by itself. */
const SOURCES = ['tools/walk/keeper.ts', 'tools/chromium.ts', 'tools/load.js', 'package-lock.json'];
/** Its state and its port. */
const ADDRESS = '.cache/keeper.txt';
const LOG = '.cache/keeper.log';

/** Has the game that is kept open in the background show some panels, and prints what it answers. */
export async function askKeeper(words: readonly string[]): Promise<number> {
  const state = stampOf(SOURCES);
  const [known, port] = existsSync(ADDRESS) ? readFileSync(ADDRESS, 'utf8').split(' ') : [];
  const query = new URLSearchParams(words.map((word) => ['word', word]));
  // `fetch` would give up after five minutes without a line.
  const ask = async (port: string): Promise<IncomingMessage> =>
    (await once(get(`http://127.0.0.1:${port}/?${query}`), 'response'))[0];
  const answer = (known === state && (await ask(port).catch(() => null))) || (await ask(await startKeeper(state)));
  let isFine = true;
  for await (const part of answer.setEncoding('utf8') as AsyncIterable<string>) {
    // Its last sign when something is wrong.
    if (part.endsWith('\0')) isFine = false;
    process.stdout.write(part.replace('\0', ''));
  }
  return isFine ? 0 : 1;
}

async function startKeeper(state: string): Promise<string> {
  const log = openSync(LOG, 'w');
  const keeper = fork('tools/run.js', ['tools/walk/keeper.ts'], { detached: true, stdio: ['ignore', log, log, 'ipc'] });
  const port = await new Promise<string>((done, fail) => {
    keeper.once('message', (message) => done(String(message)));
    keeper.once('exit', () => fail(new Notice(readFileSync(LOG, 'utf8'))));
  });
  keeper.disconnect();
  keeper.unref();
  writeFileSync(ADDRESS, `${state} ${port}`);
  return port;
}

import type { CDPSession, Page } from 'playwright-core';
import { tasksOf } from './tasksOf';

const TIMES = 3;
/** Ms of the processor that the work takes on the machine where goals were set, 8 cores (AMD EPYC): the least of forty times. */
const REFERENCE = 28;
/**
 * So many times as long does a phone of the middle class take. Gauged by a build whose longest tasks were known from a page that Chromium had
 * slowed down four times, 0.5 s before the login and 2.3 s before the city: here they took 0.55 and 1.8.
 */
const PHONE = 4;
/**
 * Much of what the game does: objects made, written, read and found by name, and code that runs for the first time. On a busy machine it
 * becomes slower as the game does.
 */
const WORK = `(() => {
  const rows = Array.from({ length: 20_000 }, (_, i) => ({ id: i, name: 'row ' + i, place: [i, 2 * i], inner: { x: i } }));
  const byName = new Map(JSON.parse(JSON.stringify(rows)).map((row) => [row.name, row]));
  let sum = 0;
  for (const { name } of rows) sum += byName.get(name).inner.x;
  const seed = Math.floor(Math.random() * 1e9);
  const code = rows.slice(0, 1500).map(({ id }) =>
    'function f' + id + '(a) { const o = { a, b: a + ' + (seed + id) + ', c: [a] }; return o.b > 5 ? o.c.length : o.a; } sum += f' + id + '(sum);');
  return new Function('sum', code.join('') + 'return sum')(sum);
})()`;

/**
 * How many times as fast as a phone of the middle class this machine is now, measured in an empty page. Chromium can slow pages down by
 * itself, but goes by the clock on the wall: on a busy machine one piece of work then took 170 to 280 ms, and without that 50 to 54.
 */
export async function paceOf(devtools: CDPSession, empty: Page): Promise<number> {
  const tasks = await tasksOf(devtools, async () => {
    for (let i = 0; i < TIMES; i++) await empty.evaluate(WORK);
  });
  const times = tasks.sort((a, b) => b - a).slice(0, TIMES);
  return (PHONE * REFERENCE) / times[TIMES >> 1];
}

import { readFileSync } from 'node:fs';
import { ByteBuffer } from '#engine';
import { Logger } from '#src/kelto/tools/log/Logger';
import { SesType } from './SesType';
import { TplParser } from './TplParser';
import type { TplRows } from './TplRows';
import { TplStore } from './TplStore';

const ROUNDS = 15;

/** How long it takes to find all rows, against JSON.parse of its rows. */
export default async function benchTemplates(): Promise<{ name: string; ratio: number; goal: number }[]> {
  Logger.getMe().level = 'OFF';
  const [first, late] = ['templates', 'lateTemplates'].map((name) => readFileSync(`.cache/res/template/${name}`));
  const open = (): void => {
    TplParser.getMe().parse(new ByteBuffer(new Uint8Array(first)));
    TplParser.getMe().parseLate(new ByteBuffer(new Uint8Array(late)));
  };
  const store = TplStore.getMe();
  open();
  const text = JSON.stringify([...store.tables.values()].map((table) => readAll(table, store)));
  const json = best(() => JSON.parse(text));
  const indexing = best(() => [...store.tables.values()].map((table) => table.index), open);
  return [{ name: 'indexing all tables against JSON.parse of their rows', ratio: indexing / json, goal: 0.5 }];
}

function readAll(table: TplRows, store: TplStore): unknown[] {
  return [...table.index.values()].flat().map((position) => {
    const values = table.read(position);
    return Object.fromEntries(
      table.labels.map((label, i) => [label, table.kinds[i] === SesType.STRING ? store.text(values[i]) : values[i]]),
    );
  });
}

/** Of several runs, in ms: the machine has other work too. */
function best(run: () => unknown, prepare = (): void => {}): number {
  let least = Number.POSITIVE_INFINITY;
  for (let i = 0; i < ROUNDS; i++) {
    prepare();
    const start = performance.now();
    run();
    least = Math.min(least, performance.now() - start);
  }
  return least;
}

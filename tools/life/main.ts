import { readRules } from '#server/host/readSources';
import { fitBosses } from './bosses/fitBosses';
import { keepLives, keptLives } from './keptLives';
import { liveTogether } from './liveTogether';
import type { Options, Task } from './readOptions';
import { readOptions } from './readOptions';
import { grownRows } from './report/grownRows';
import { WeekTable } from './report/WeekTable';

const tasks: Readonly<Record<Task, (options: Options) => void | Promise<void>>> = {
  live: liveAndTell,
  measure: () => console.log(grownRows(keptLives())),
  bosses: fitBosses,
};

/** Plays the game for sixty days as a keen player would, with several lucks, and tells how far they come. */
export default async function main(args: string[]): Promise<number> {
  const options = readOptions(args);
  await tasks[options.task](options);
  return 0;
}

async function liveAndTell(options: Options): Promise<void> {
  const { book } = readRules();
  const nameOf = (item: number): string => book.row('mydb_item_base_tbl_utf8', item)?.['nameRaw|s'] ?? `${item}`;
  const stages = book.table('mydb_maoxianfuben_tbl').length;
  const table = new WeekTable(options.seeds, options.days, stages, nameOf);
  table.begin();
  const lives = await liveTogether(options, (lived) => table.show(lived));
  table.end(lives);
  keepLives(lives);
}

import { fork } from 'node:child_process';
import type { Pile } from './keeper/Stock';
import type { LivedDay } from './LivedDay';
import type { LivedLife } from './LivedLife';
import type { Options } from './readOptions';

type Told = { readonly day: LivedDay } | { readonly piles: readonly Pile[] };

/** Lives side by side, one for each luck. `onDay` hears of each day that all have lived. */
export async function liveTogether(
  { days, kind, seeds }: Options,
  onDay: (lived: readonly LivedDay[]) => void,
): Promise<LivedLife[]> {
  const lived = seeds.map((): LivedDay[] => []);
  let told = 0;
  const note = (life: number, day: LivedDay): void => {
    lived[life].push(day);
    for (; lived.every((all) => all.length > told); told++) onDay(lived.map((all) => all[told]));
  };
  return Promise.all(
    seeds.map(
      (luck, life) =>
        new Promise<LivedLife>((done, fail) => {
          const worker = fork('tools/life/worker.js', [kind, `${days}`, `${luck}`]);
          worker.on('message', (message) => {
            const told = message as Told;
            if ('day' in told) note(life, told.day);
            else done({ luck, days: lived[life], piles: told.piles });
          });
          worker.on('exit', (code) => fail(new Error(`The life with luck ${luck} ended with ${code}.`)));
        }),
    ),
  );
}

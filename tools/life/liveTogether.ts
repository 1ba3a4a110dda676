import { fork } from 'node:child_process';
import type { Pile } from './keeper/Stock';
import type { LivedDay } from './LivedDay';
import type { LivedLife } from './LivedLife';
import type { Options } from './readOptions';

/** What a process tells: a day, and at the end what piles up. */
type Told = { readonly day: LivedDay } | { readonly piles: readonly Pile[] };

/** Lives side by side, one for each luck. `onDay` hears of each day as soon as all have lived it. */
export function liveTogether(
  options: Options,
  onDay: (lived: readonly LivedDay[]) => void,
): Promise<readonly LivedLife[]> {
  const lives = options.seeds.map((): LivedDay[] => []);
  let told = 0;
  const tellTogether = (): void => {
    for (; lives.every((days) => days.length > told); told++) onDay(lives.map((days) => days[told]));
  };
  return Promise.all(options.seeds.map((luck, i) => liveAlone(options, luck, lives[i], tellTogether)));
}

/** In a process of its own. */
function liveAlone({ days, kind }: Options, luck: number, lived: LivedDay[], onDay: () => void): Promise<LivedLife> {
  const worker = fork('tools/life/worker.js', ['live.ts', kind, `${days}`, `${luck}`]);
  return new Promise((done, fail) => {
    worker.on('message', (message) => {
      const told = message as Told;
      if ('piles' in told) return done({ luck, days: lived, piles: told.piles });
      lived.push(told.day);
      onDay();
    });
    worker.on('exit', (code) => fail(new Error(`The life with luck ${luck} ended with code ${code}.`)));
  });
}

import { fork } from 'node:child_process';
import { availableParallelism } from 'node:os';

/** How much stronger the monsters of each stage would have to be for the plan, as a logarithm: measured side by side. */
export async function lacksOf(stages: readonly number[], luck: number): Promise<ReadonlyMap<number, number>> {
  const count = availableParallelism();
  const shares = Array.from({ length: count }, (_, worker) => stages.filter((__, i) => i % count === worker));
  const lacks = await Promise.all(shares.map((share) => measureAlone(share, luck)));
  return new Map(lacks.flat());
}

function measureAlone(
  stages: readonly number[],
  luck: number,
): Promise<readonly (readonly [stage: number, lack: number])[]> {
  const worker = fork('tools/life/worker.js', ['bosses/measure.ts', ...[luck, ...stages].map(String)]);
  return new Promise((done, fail) => {
    worker.on('message', (lacks) => done(lacks as [number, number][]));
    worker.on('exit', (code) => fail(new Error(`Measuring ended with code ${code}.`)));
  });
}

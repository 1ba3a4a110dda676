const LONGEST = 20_000;
const STEP = 50;

/** Ms of the clock on the wall: for games that go on by themselves. */
export const sleep = (ms: number): Promise<void> => new Promise((done) => setTimeout(done, ms));

/** Ends when it holds, or when that takes too long: then the walk sees what is missing. */
export async function watch(holds: () => unknown): Promise<void> {
  for (let waited = 0; waited < LONGEST && !holds(); waited += STEP) await sleep(STEP);
}

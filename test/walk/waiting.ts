const LONGEST = 20_000;
const STEP = 50;

export const pause = (ms: number): Promise<void> => new Promise((done) => setTimeout(done, ms));

/** Ends when it holds, or when that takes too long: then the walk sees what is missing. */
export async function until(holds: () => unknown): Promise<void> {
  for (let waited = 0; waited < LONGEST && !holds(); waited += STEP) await pause(STEP);
}

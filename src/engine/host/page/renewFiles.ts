/** Files that browsers may keep for ever. */
const KEPT = /\/(js|assets|res)\//;
/** Ms after which the game goes on without the rest. */
const PATIENCE = 10_000;

/**
 * What was loaded while it was uploaded may be half a file, and browsers keep it. Asks for all anew that this page has loaded: whole
 * files cost no more than the question.
 */
export function renewFiles(): Promise<unknown> {
  const files = performance.getEntriesByType('resource').filter(({ name }) => KEPT.test(name));
  const renewed = files.map(({ name }) =>
    fetch(name, { cache: 'no-cache' })
      .then((file) => file.arrayBuffer())
      .catch(() => {}),
  );
  return Promise.race([Promise.all(renewed), new Promise((done) => setTimeout(done, PATIENCE))]);
}

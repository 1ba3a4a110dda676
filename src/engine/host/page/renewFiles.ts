/** Files that browsers may keep for ever. */
const KEPT = /\/(js|assets|res)\//;
/** Ms after which the game goes on without the rest. */
const PATIENCE = 10_000;

/**
 * WebKit doesn't list what failed. But it remembers that a script did, for the next page as well, until somebody asks for the file in
 * another way.
 */
const scripts = (): string[] =>
  [...document.querySelectorAll<HTMLLinkElement | HTMLScriptElement>('link[rel=modulepreload], script[src]')].map(
    (asked) => ('href' in asked ? asked.href : asked.src),
  );

const loaded = (): string[] => {
  const listed = performance.getEntriesByType('resource').map(({ name }) => name);
  return [...new Set([...listed, ...scripts()])].filter((name) => KEPT.test(name));
};

/** What was loaded while it was uploaded may be half a file, which browsers keep. Whole ones cost no more than the question. */
export async function renewFiles(addresses: readonly string[] = loaded()): Promise<void> {
  const renewed = addresses.map((address) =>
    fetch(address, { cache: 'no-cache' })
      .then((file) => file.arrayBuffer())
      .catch(() => {}),
  );
  await Promise.race([Promise.all(renewed), new Promise((done) => setTimeout(done, PATIENCE))]);
}

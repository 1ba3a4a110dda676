import { Notice } from '../Notice';

const MEGABYTE = 2 ** 20;
/** What hosts take. */
const MOST_FIRST = 4;
const MOST = 20;

/** Fails for packages that no host would take. The first one goes by ''. */
export function limitPackages(sizes: ReadonlyMap<string, number>): void {
  const first = (sizes.get('') ?? 0) / MEGABYTE;
  const all = [...sizes.values()].reduce((sum, size) => sum + size, 0) / MEGABYTE;
  if (first > MOST_FIRST || all > MOST)
    throw new Notice(
      `Hosts take ${MOST_FIRST} MB at first and ${MOST} MB in all, not ${first.toFixed(2)} and ${all.toFixed(2)} MB.`,
    );
}

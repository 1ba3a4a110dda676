/** The folder with the lists of a finished build. */
const LISTS = /(^|\/)[\da-f]{32}\/$/;

export const hasLists = (base: string): boolean => LISTS.test(base);

/** The name under which a finished build has a version of a file, so that those of other builds can stay beside it. */
export const builtName = (path: string, version: string): string => path.replace(/[^/]+$/, `${version}-$&`);

/** Where it lies: beside the folder with the lists, which is the base. Null elsewhere, and for the lists themselves. */
export function builtAddress(base: string, path: string): string | null {
  if (!hasLists(base) || path.startsWith('update/')) return null;
  const [, plain, version] = /^(.+)\?v=([\da-f]+)$/.exec(path) ?? [];
  return version ? base.replace(LISTS, '$1') + builtName(plain, version) + path.slice(plain.length) : null;
}

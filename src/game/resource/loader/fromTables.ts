import { LateTables } from './LateTables';

/** What it makes of tables, kept once all of them are there: a list that was built too early would stay empty. */
export function fromTables<T>(make: () => T): () => T {
  let kept: { readonly made: T } | null = null;
  return () => {
    if (kept) return kept.made;
    const made = make();
    if (LateTables.getMe().areHere) kept = { made };
    return made;
  };
}

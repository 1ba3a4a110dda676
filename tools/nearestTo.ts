/** More wrong letters than these are no slip of the fingers. */
const MOST_SLIPS = 2;

/** Ends a fault that tells of an unknown name: ', is it "hero_1050"?', or nothing when no known name is like it. */
export function nearestTo(name: string, known: Iterable<string>): string {
  let nearest = '';
  let fewest = Math.min(MOST_SLIPS, Math.floor(name.length / 3)) + 1;
  for (const other of known) {
    // Lengths alone rule most of them out.
    if (Math.abs(other.length - name.length) >= fewest) continue;
    const slips = slipsBetween(name, other);
    if (slips >= fewest) continue;
    nearest = other;
    fewest = slips;
  }
  return nearest && `, is it "${nearest}"?`;
}

/** How many letters must be added, left out or replaced. */
function slipsBetween(a: string, b: string): number {
  /** From the letters of `a` so far to each beginning of `b`. */
  let row = Array.from({ length: b.length + 1 }, (_, i) => i);
  for (let i = 1; i <= a.length; i++) {
    const next = [i];
    for (let j = 1; j <= b.length; j++) {
      const replaced = row[j - 1] + Number(a[i - 1] !== b[j - 1]);
      next.push(Math.min(replaced, row[j] + 1, next[j - 1] + 1));
    }
    row = next;
  }
  return row[b.length];
}

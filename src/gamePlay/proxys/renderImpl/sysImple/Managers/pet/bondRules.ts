interface Bond {
  readonly id: number;
  readonly star: number;
}

/** Of the bonds that are active, the row that counts: that of the highest star. */
export function countingBonds<T extends Bond>(active: readonly T[]): T[] {
  const highest = new Map<number, T>();
  for (const row of active) if (row.star > (highest.get(row.id)?.star ?? 0)) highest.set(row.id, row);
  return [...highest.values()];
}

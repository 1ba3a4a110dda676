/** So many cells with gaps between them; a `max` of 0 is no limit. */
export function dockedLength(count: number, cell: number, space: number, max: number): number {
  const length = Math.max(0, count * (cell + space) - space);
  return max > 0 ? Math.min(max, length) : length;
}

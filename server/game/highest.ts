/** Each skill counts once, at its highest level. */
export function highest(skills: readonly (readonly number[])[]): Map<number, number> {
  const levels = new Map<number, number>();
  for (const [id, level] of skills) levels.set(id, Math.max(level, levels.get(id) ?? 0));
  return levels;
}

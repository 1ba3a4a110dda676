import type { ItemEntry } from '#src/game/resource/pattern/resource/templates/ItemEntry';

/** What is left of known gains without those that are told again, one by one or together; null when these aren't all known. */
export function exceptTold(known: readonly ItemEntry[], told: readonly ItemEntry[]): readonly ItemEntry[] | null {
  const rest = new Map<number, number>();
  // Some heroes and pets have no count.
  for (const { dwBaseId, dwCount } of known) rest.set(dwBaseId, (rest.get(dwBaseId) ?? 0) + (dwCount || 1));
  for (const { dwBaseId, dwCount } of told) {
    const left = (rest.get(dwBaseId) ?? 0) - (dwCount || 1);
    if (left < 0) return null;
    rest.set(dwBaseId, left);
  }
  return [...rest].filter(([, dwCount]) => dwCount).map(([dwBaseId, dwCount]) => ({ dwBaseId, dwCount }));
}

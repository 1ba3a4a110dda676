/** An effect and its motion, as tables join them. Null when there is none. */
export function splitEffectName(name: string | undefined, motion = 'start'): { id: string; motion: string } | null {
  const [, id, own] = /^([^-_]+)(?:[-_](.+))?$/.exec(name ?? '') ?? [];
  return id && id !== '0' ? { id, motion: own ?? motion } : null;
}

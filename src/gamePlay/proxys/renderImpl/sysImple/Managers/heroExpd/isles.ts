/** The islands of the way, by `HExpdStageType`. */
export const isles = [
  'ui/modes/marchIsle0.webp',
  'ui/modes/marchIsle1.webp',
  'ui/modes/marchIsle2.webp',
  'ui/modes/marchIsle3.webp',
  'ui/modes/marchIsle4.webp',
  'ui/modes/marchIsle5.webp',
  'ui/modes/marchIsle6.webp',
  'ui/modes/marchIsle7.webp',
  'ui/modes/marchIsle8.webp',
  'ui/modes/marchIsle9.webp',
] as const;

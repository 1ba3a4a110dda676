import { loader } from '#engine';

const PICTURES = [
  'dawnJade',
  'dawnViolet',
  'dawnGold',
  'dawnRed',
  'revealHalo',
  'revealRays',
  'revealCurtain',
  'revealMist',
  'revealRim',
  'revealShards',
  'summonCone',
];
const LAST = 4;

/** The light must be there when the bell rings: it says who comes. */
export function loadReveal(): void {
  for (const name of PICTURES) {
    const path = `ui/zhaohuan/${name}.webp`;
    if (!loader.get(path, 'image')) loader.load(path, 'image', PICTURES, () => {}, { priority: LAST });
  }
}

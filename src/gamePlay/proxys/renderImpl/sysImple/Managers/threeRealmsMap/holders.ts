import { nameOfSect, ThreeRealmsInfo, ThreeRealmsTools } from '#game';

/** A guild that holds forts. */
export interface Holder {
  readonly id: number;
  readonly name: string;
  readonly colour: string;
  readonly count: number;
  readonly isOwn: boolean;
}

const OWN = '#2CB48B';
export const FREE = '#EBDFBD';
/** As many as the largest race has guilds besides the player's own. */
const foes = [
  '#D9534A',
  '#4F86CF',
  '#E39A3C',
  '#A56BC4',
  '#C8B13C',
  '#D66A98',
  '#8C6A5A',
  '#6A7A8C',
  '#63B7D6',
  '#7C8A3A',
  '#2F4C8C',
  '#8E2F3C',
  '#6B3F73',
];

/** A guild keeps its colour as long as the race lasts. */
export function colourOf(sectID: number): string {
  if (!sectID) return FREE;
  if (sectID === ThreeRealmsInfo.clanID) return OWN;
  const { saveSectBirthPoints, saveStrongholds } = ThreeRealmsTools;
  const known = [
    ...saveSectBirthPoints.map(({ key }) => Number(key)),
    ...saveStrongholds.map((fort) => Number(fort.sectID)),
  ];
  const others = [...new Set(known)].filter((id) => id && id !== ThreeRealmsInfo.clanID).sort((a, b) => a - b);
  return foes[others.indexOf(sectID) % foes.length] ?? FREE;
}

/** The player's guild first, then whoever holds most. */
export function holders(): readonly Holder[] {
  const forts = ThreeRealmsTools.saveStrongholds;
  return [...new Set(forts.map(({ sectID }) => Number(sectID)))]
    .filter((id) => id)
    .map((id) => {
      const held = forts.filter(({ sectID }) => Number(sectID) === id);
      return {
        id,
        name: nameOfSect(held[0].sectName, held[0].sectID),
        colour: colourOf(id),
        count: held.length,
        isOwn: id === ThreeRealmsInfo.clanID,
      };
    })
    .sort((a, b) => Number(b.isOwn) - Number(a.isOwn) || b.count - a.count);
}

import type { AnyCard } from '#game';
import { Card, CretType, MonsCard } from '#game';
import type { pbDisPlayFormationSingle } from '#netData';

/** A hero of somebody else as they have built it. Robots show monsters. */
export function othersHero(shown: pbDisPlayFormationSingle, owner = shown.onlyid): AnyCard {
  const { cardid, cardlev: lev, cardonlyid, cardqualev: insqua, iscrystalslothero, mingwenpage } = shown;
  const mingwen = { baseid: (mingwenpage?.onlyIds ?? []).map(({ itemcount }) => Number(itemcount)) };
  const disInfo = { ...shown, onlyid: owner, mingwen };
  const info = { cardid, cardonlyid, lev, insqua, iscrystalslothero: iscrystalslothero !== 0, disInfo };
  return CretType.isMonster(cardid) ? new MonsCard(info) : new Card(info);
}

import type { pbDisPlayFormationSingle, stFormationOnlyIds } from '#netData';
import { Card } from '../card/cardBase/Card';
import { CardTpl } from '../card/tpl/CardTpl';

type Shown = Pick<pbDisPlayFormationSingle, 'cardonlyid' | 'cardid' | 'cardlev' | 'iscrystalslothero'>;

/** The line-ups of another player. */
interface LineUps {
  readonly formations: readonly Shown[];
  readonly formationOnlyIds: readonly Pick<stFormationOnlyIds, 'onlyId'>[];
}

/** Builds heroes of other players. */
export class DisTool {
  /** Those of a line-up, each at its slot or where `pos2Index` puts that. Empty slots leave holes. */
  static getFormatInfo(info: LineUps, index: number, pos2Index?: readonly number[]): Card[] {
    const cards: Card[] = [];
    for (const [slot, onlyId] of (info.formationOnlyIds[index]?.onlyId ?? []).entries()) {
      const hero = Number(onlyId) && info.formations.find(({ cardonlyid }) => cardonlyid === Number(onlyId));
      const row = hero && CardTpl.queryByID(hero.cardid);
      if (!hero || !row) continue;
      const { cardid, cardlev, cardonlyid, iscrystalslothero } = hero;
      const data = { cardid, cardonlyid, lev: cardlev, mingwen: 0, iscrystalslothero: iscrystalslothero > 0 };
      cards[pos2Index?.[slot] ?? slot] = new Card(data, row);
    }
    return cards;
  }
}

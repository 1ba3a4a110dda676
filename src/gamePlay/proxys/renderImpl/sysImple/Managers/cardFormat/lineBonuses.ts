import type { AttrPair } from '#src/game/resource/pattern/resource/templates/AttrPair';
import { TplTable } from '#src/game/resource/pattern/resource/templates/TplTable';
import type { Card } from '../card/cardBase/Card';
import { ZhenFaTpl } from '../zhenFa/ZhenFaTpl';
import { earnedBy } from './campBonuses';
import { FmtTpl } from './FmtTpl';

interface Place {
  readonly card: Card;
  readonly pos: number;
  /** All heroes of the line-up. */
  readonly heroes: readonly Card[];
  readonly array: number;
  readonly arrayLevel: number;
}

/** What a hero has of its place in the battle array, and of its camp beside the others. */
export function lineBonuses({ array, arrayLevel, card, heroes, pos }: Place): readonly AttrPair[] {
  const camps = heroes.map(({ Camp }) => Camp);
  const earned = earnedBy(Object.values(TplTable.getTbl(FmtTpl).getAll()), camps, card.Camp);
  return [ZhenFaTpl.find(array, arrayLevel)?.attrsAt(pos) ?? [], ...earned.map(({ attrs }) => attrs)].flat();
}

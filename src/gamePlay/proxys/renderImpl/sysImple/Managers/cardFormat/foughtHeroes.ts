import type { pbDisPlayFormationSingle, pbFightBriefingPlayer, pbFightBriefObj } from '#netData';
import { CardTool } from '../card/cardBase/CardTool';
import { CombatFieldBase } from '../combat/field/CombatFieldBase';
import { CardFormatType } from './CardFormatType';

interface FoughtHeroes {
  readonly side: pbFightBriefingPlayer;
  readonly isLeft: boolean;
  /** What the player may see of a hero. */
  displayOf(hero: pbFightBriefObj): pbDisPlayFormationSingle | undefined;
  /** Whether a tap shows it. */
  readonly canAsk?: boolean;
}

/** The heroes of one side of a past fight, place by place, as lists of line-ups show them. */
export function foughtHeroes({ canAsk = true, displayOf, isLeft, side }: FoughtHeroes): object[] {
  const places = isLeft ? CardFormatType.FMTS : CardFormatType.FMTS2;
  const slots: object[] = places.map(() => ({ isBlank: true }));
  for (const hero of side.fightobjs) {
    const { cardid, cardlev: lev, fightpos, iscrystalslothero } = hero;
    if (CombatFieldBase.fightposIsDaoFa(fightpos) || !places.includes(fightpos)) continue;
    const card = CardTool.genCard(cardid, lev);
    const known = displayOf(hero);
    const display = known ? { ...known, onlyid: side.onlyid } : null;
    card.Data.disInfo = display ?? undefined;
    const click = canAsk && !!display;
    const own = { display, onlyId: display?.cardonlyid, lev, iscrystalslothero };
    slots[places.indexOf(fightpos)] = { card, click, noClick: !click, ...own };
  }
  return slots;
}

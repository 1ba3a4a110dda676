import { TplTable } from '#src/game/resource/pattern/resource/templates/TplTable';
import { RDBinder } from '#src/gamePlay/proxys/renderImpl/sysImple/RDBinder';
import { dotNumber } from '#src/gamePlay/proxys/renderImpl/sysImple/RDType';
import { SysRef } from '#src/gamePlay/proxys/renderImpl/sysImple/SysRef';
import type { Card } from '../../card/cardBase/Card';
import { CardTool } from '../../card/cardBase/CardTool';
import { StrongerTpl } from '../../funEntrance/StrongerTpl';
import { neighbours } from './neighbours';

const MAIN_TEAM = 0;
/** Where heroes rise by stars. */
const STAR_HALL = 65;

/** The ways to grow stronger that a player of this level has: first those that help at once, then the most important ones. */
export function hintsFor(level: number, isTopLevel: boolean): StrongerTpl[] {
  const hints = TplTable.getTbl(StrongerTpl)
    .getFlattenList()
    .filter(({ funID, lev, maxLev }) => {
      if (level < lev || (maxLev && isTopLevel)) return false;
      return !funID || SysRef.funcopenManager.sysAvailable(funID);
    });
  const ready = new Set(hints.filter(helpsNow));
  return hints.sort((a, b) => Number(ready.has(b)) - Number(ready.has(a)) || a.order - b.order);
}

/** Something can be done there now. */
export function helpsNow({ dots, funID }: StrongerTpl): boolean {
  const team = CardTool.getCards().filter(({ OnlyID }) => CardTool.isInTeam(OnlyID, MAIN_TEAM));
  if (!funID) return team.some(canRise);
  if (funID === STAR_HALL) return CardTool.getCards().some((card) => neighbours.cardMain?.checkUpStar(card));
  return (
    dots.some((dot) => RDBinder.isOn(dotNumber(Number(dot) || dot))) ||
    team.some((card) => neighbours.cardMain?.hasWork(card, funID))
  );
}

/** Levels or the next rank wait only for a tap. */
export const canRise = (card: Card): boolean =>
  !!neighbours.cardMain?.checkUpLev(card) || !!neighbours.cardMain?.checkUpRank(card);

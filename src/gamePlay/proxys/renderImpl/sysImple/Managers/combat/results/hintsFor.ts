import { TplTable } from '#src/game/resource/pattern/resource/templates/TplTable';
import { SysRef } from '#src/gamePlay/proxys/renderImpl/sysImple/SysRef';
import { StrongerTpl } from '../../funEntrance/StrongerTpl';

/** The ways to grow stronger that a player of this level has, the most important first. */
export const hintsFor = (level: number, isTopLevel: boolean): StrongerTpl[] =>
  TplTable.getTbl(StrongerTpl)
    .getFlattenList()
    .filter(({ funID, lev, maxLev }) => {
      if (level < lev || (maxLev && isTopLevel)) return false;
      return !funID || SysRef.funcopenManager.sysAvailable(funID);
    })
    .sort((a, b) => a.order - b.order);

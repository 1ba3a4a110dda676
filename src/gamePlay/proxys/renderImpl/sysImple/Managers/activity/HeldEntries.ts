import type { stLeftRedDot, stNoticeOAInitInfo } from '#netData';
import { MyLogicData } from '#src/gamePlay/proxys/logicImpl/MyLogicData';
import { single } from '#src/kelto/framework/single';
import { SysRef } from '../../SysRef';
import { ActivityMainTpl } from './ActivityMainTpl';
import { isTooYoungFor } from './BegunEvents';

/** Activities that run, but that the player may not see yet. */
export class HeldEntries {
  /** The last announcement, as the server sent it. */
  all: stNoticeOAInitInfo | null = null;
  rows: readonly ActivityMainTpl[] = [];

  static getMe(): HeldEntries {
    return single(HeldEntries);
  }

  /** The announcement without them. */
  filter(body: stNoticeOAInitInfo): stNoticeOAInitInfo {
    this.all = structuredClone(body);
    const held: ActivityMainTpl[] = [];
    const shows = (id: number): boolean => {
      const row = ActivityMainTpl.queryByID(id);
      if (row && isHeld(row)) held.push(row);
      return !!row && !held.includes(row);
    };
    const infos = body.infos.map((info) => ({ ...info, subid: info.subid.filter(shows) }));
    this.rows = held;
    return { ...body, infos };
  }

  /** The server tells more of one: it will be announced again as it is now. */
  note({ infos, mainid }: stLeftRedDot): void {
    const known = this.all?.infos.find((info) => info.mainid === mainid);
    if (known)
      known.reddot = infos.reduce((dot, { hasdot }) => (dot && hasdot ? Math.min(dot, hasdot) : dot || hasdot), 0);
  }

  /** Whether one may show by now. */
  get anyIsFree(): boolean {
    const { openSrvDay } = MyLogicData.data;
    return this.rows.some((row) => !isTooYoungFor(row) && row.openDay < openSrvDay);
  }
}

function isHeld(row: ActivityMainTpl): boolean {
  const { firstOpen, isCrossServerAct, openDay } = row;
  return (
    (firstOpen !== 0 && !SysRef.funEntranceManager.HomeMode) ||
    isTooYoungFor(row) ||
    (isCrossServerAct && MyLogicData.data.openSrvDay <= openDay)
  );
}

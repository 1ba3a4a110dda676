import type { PerkLook } from '#game';
import { PerkRow, SysRef } from '#game';
import type { GameClubTpl } from './GameClubTpl';

export interface ClubTask {
  readonly tpl: GameClubTpl;
  readonly taskNum: number;
  readonly rwdCanGet: boolean;
  readonly rwdGot: boolean;
}

/** A task that the host's game club counts. */
export class GameClubCell extends PerkRow<ClubTask> {
  protected override lookOf({ rwdCanGet, rwdGot, taskNum, tpl }: ClubTask): PerkLook {
    return {
      text: tpl.taskContent,
      progress: [taskNum, tpl.condition],
      items: tpl.awardArr,
      state: rwdGot ? 'got' : rwdCanGet ? 'ready' : 'open',
    };
  }

  protected override claim({ tpl }: ClubTask): void {
    SysRef.sendRpcNotice('2.204', { operate: 0, taskid: tpl.id });
  }

  /** The way there is the host's own button below the list. */
  protected override go(): void {
    SysRef.gameClubManager.pointOut();
  }
}

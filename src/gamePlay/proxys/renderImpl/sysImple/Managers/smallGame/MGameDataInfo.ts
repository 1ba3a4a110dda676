import { ManagerBase, MyLogicData, SysRef } from '#game';
import { MGLevelTpl } from './MGLevelTpl';

export const Operate = { BEGIN: 0, WON: 1, SWEEP: 2 } as const;

/** What the server keeps of small games. */
export class MGameDataInfo extends ManagerBase {
  private _won: readonly number[] = [];
  private _swept: readonly number[] = [];

  protected override initManager(): void {
    this.follow({
      '28.253': ({ swept, won }) => {
        this._won = won;
        this._swept = swept;
      },
    });
  }

  isPass(gameId: number, levelId: number): boolean {
    return this._won.includes(keyOf(gameId, levelId));
  }
  /** It was won, and not swept today. */
  canSweep(gameId: number, levelId: number): boolean {
    return this.isPass(gameId, levelId) && !this._swept.includes(keyOf(gameId, levelId));
  }

  /** Who has no role yet plays for fun. */
  tell(optype: number, gameid: number, levelid: number): void {
    if (MyLogicData.getLevel() > 0) SysRef.earned.send('28.252', { optype, gameid, levelid });
  }
}

const keyOf = (gameId: number, levelId: number): number =>
  MGLevelTpl.getTplsByGameId(gameId).find((level) => level.levelId === levelId)?.id ?? 0;

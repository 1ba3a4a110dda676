import { ManagerBase, SysRef } from '#game';
import type { stAchievementInfo } from '#netData';

/** Keeps how far the player has come with each achievement, for all features that count them. */
export class DailyTaskManager extends ManagerBase {
  private readonly _achievements = new Map<number, stAchievementInfo>();

  protected override initManager(): void {
    this.follow({ '9.45': this._progress });
  }

  getAchInfo(nIndex: number): stAchievementInfo {
    return this._achievements.get(nIndex) ?? { nIndex, nVal: 0, nLog: 0 };
  }

  private _progress({ infos }: { readonly infos: readonly stAchievementInfo[] }): void {
    for (const info of infos) this._achievements.set(info.nIndex, info);
    SysRef.sendCall('updateActInfo', null);
  }
}

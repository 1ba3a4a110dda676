/*
 * Lists a weapon's exclusive texts and, if the player owns it, how far the task of its present
 * star is. The lines are put together anew for each id that is shown.
 */
import { SysRef, TipsBase } from '#game';
import { cangbingzhuanshuUI } from '#views';
import type { OwnWeapon } from './Armoury';
import { WeaponStoreBasicsTpl } from './WeaponStoreBasicsTpl';
import { WeaponStoreUpstarTpl } from './WeaponStoreUpstarTpl';

/** What only this weapon can do. */
export class WeaponStoreExcluPanel extends TipsBase<cangbingzhuanshuUI, number> {
  constructor() {
    super(cangbingzhuanshuUI);
  }

  openPanel(shenbingid: number): void {
    this.open(shenbingid);
  }

  protected override renderInfo(): void {
    const { _info: id, _ui } = this;
    const weapon = SysRef.weaponStoreMan.getShenBingDic(id);
    const star = weapon?.star ?? 0;
    const lines = [...(WeaponStoreBasicsTpl.queryByID(id)?.excluDesc ?? []), ...(weapon ? progressOf(weapon) : [])];
    _ui.listAttr.array = lines.map((desc, index) => ({ index, star, desc }));
    this.fit(_ui.listAttr);
  }
}

/** How often its star's task has been done. */
function progressOf({ awake, id, star, task }: OwnWeapon): string[] {
  // Without a row for this star both are 0, and the line is left out, so nothing is divided by 0.
  const { taskParm: each = 0, taskParmMax: most = 0 } = WeaponStoreUpstarTpl.find(id, star, awake) ?? {};
  // With 10 for each, 30 at most and 25 done it reads 2/3; a task of 45 is cut to 30 and reads
  // 3/3.
  return each ? [`任务已达成${Math.floor(Math.min(task, most) / each)}/${most / each}次`] : [];
}

/*
 * Offers the preset pages to the champion contest: renaming is hidden and does nothing, and a
 * chosen page goes to `championSkill`.
 */
import { SysRef } from '#game';
import { OverLordDefault } from './OverLordDefault';
import type { SkillCaller } from './OverLordSkill';

/** The same pages for heroes of the champion contest, which only uses them. */
export class ChampionDefault extends OverLordDefault {
  protected override get caller(): SkillCaller {
    return 'champion';
  }

  protected override initPanel(): void {
    super.initPanel();
    this._ui.btnRename.visible = false;
  }

  protected override use(): void {
    const { championSkill } = SysRef;
    // A page without skills counts as an empty list.
    const skills = this._newInfo[this._ui.tabPage.selectedIndex] ?? [];
    // An index of -1 sets nothing, yet the page closes all the same.
    if (this._index !== -1) championSkill.setSkills(championSkill.getSelectId(), skills);
    this.closeMe();
  }

  protected override rename(): void {}
}

/*
 * Shows the skills of one level at a time. The picked tab gives the level, the skill table gives
 * its rows, and each row becomes a list cell. Opening goes back to the first tab and draws;
 * closing leaves no tab picked.
 */
import { ManagerBase, QueryTools, TplTable, UIStage, UITools } from '#game';
import { shenzhuang8UI } from '#views';
import { SZSkillTpl } from './SZSkillTpl';

/** All skills that divine gear can have, by their levels. */
export class SZSkillPanel extends ManagerBase<shenzhuang8UI> {
  constructor() {
    super(shenzhuang8UI);
  }

  protected override initPanel(): void {
    const { btnSure, imgMore, listSkill, tabSkill } = this._ui;
    UIStage.getMe().setFree(this);
    UITools.bindListScrollTip(listSkill, imgMore, null, true);
    tabSkill.on('select', this, this._render);
    btnSure.on('click', this, this.closeMe);
  }
  protected override afterOpen(): void {
    this._ui.tabSkill.selectedIndex = 0;
    this._render();
  }
  protected override afterClose(): void {
    this._ui.tabSkill.selectedIndex = -1;
  }

  private _render(): void {
    const { listSkill, tabSkill } = this._ui;
    const skillLev = tabSkill.selectedIndex + 1;
    // The first tab has index 0 and asks for level 1. With no tab picked, -1 + 1 is 0, so the list
    // is emptied without a query.
    const rows = skillLev ? TplTable.getTbl(SZSkillTpl).getTplInfo(0, { skillLev }).list : [];
    listSkill.array = rows.map(({ skillId }) => ({
      ...QueryTools.readSkillTemplate({ dwBaseId: skillId, dwLevel: skillLev }),
      act: true,
    }));
  }
}

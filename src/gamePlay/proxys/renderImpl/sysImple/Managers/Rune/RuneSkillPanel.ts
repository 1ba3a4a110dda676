/*
 * Lists the skills that runes can roll, one tab for each quality. The lists are worked out once in
 * initPanel from the skill tables, and after that _render only picks the one for the selected tab.
 */
import { ManagerBase, RuneSkillTpl, SkillTpl, TplTable, UIStage } from '#game';
import { fuwenjinengUI } from '#views';

/** Those that a rune can roll. */
const ROLLED = 1;
/** What its corner mark says. */
const marks = ['', '攻', '守', '辅'];

export interface ListedSkill {
  readonly skill: SkillTpl;
  readonly mark: string;
}

/** All skills that runes can have, by quality. */
export class RuneSkillPanel extends ManagerBase<fuwenjinengUI> {
  private _byQuality: readonly (readonly ListedSkill[])[] = [];

  constructor() {
    super(fuwenjinengUI);
  }

  protected override initPanel(): void {
    const { btnSure, tabQuality } = this._ui;
    UIStage.getMe().setFree(this);
    const rows = TplTable.getTbl(RuneSkillTpl)
      .getFlattenList()
      .filter(({ skillType }) => skillType === ROLLED)
      .sort((a, b) => a.type - b.type || a.id - b.id);
    this._byQuality = tabQuality.items.map((_, i) =>
      rows
        .filter(({ quality }) => quality === i + 1)
        .flatMap(({ id, lev, type }) => {
          const skill = SkillTpl.queryByIDNLevel(id, lev);
          return skill ? [{ skill, mark: marks[type] ?? '' }] : [];
        }),
    );
    tabQuality.on('select', this, this._render);
    btnSure.on('click', this, this.closeMe);
  }

  protected override afterOpen(): void {
    this._ui.tabQuality.selectedIndex = 0;
    // Drawn explicitly, since setting a tab that is already selected may raise no select.
    this._render();
  }

  private _render(): void {
    const { listSkill, tabQuality } = this._ui;
    listSkill.array = this._byQuality[tabQuality.selectedIndex] ?? [];
    listSkill.scrollTo(0);
  }
}

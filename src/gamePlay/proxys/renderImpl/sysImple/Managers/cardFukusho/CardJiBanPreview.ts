/*
 * Lists the skills that heroes lend as deputies, for all camps or one, and opens the details of a
 * tapped one. A change of tab rebuilds the list from the templates through bondsOf, so it covers
 * heroes whether or not the player owns them.
 */
import { CardCamp, CardTpl, ListPopComp, ManagerBase, SkillTpl, TplTable, UIStage } from '#game';
import { jibanjineng02UI } from '#views';
import type { Bond } from './BondCell';
import { bondOf } from './deputyGains';
import { showBond } from './showBond';

/** All heroes who lend a skill as deputies. */
export class CardJiBanPreview extends ManagerBase<jibanjineng02UI> {
  private _bonds: readonly Bond[] = [];

  constructor() {
    super(jibanjineng02UI);
  }

  protected override initPanel(): void {
    const { listSkill, tabBelong } = this._ui;
    UIStage.getMe().setFree(this);
    tabBelong.on('select', this, this._show);
    listSkill.on('select', this, (index: number) => {
      listSkill.selectedIndex = -1;
      const bond = this._bonds[index];
      if (bond) showBond(bond.skill, bond.card, 0);
    });
  }

  protected override afterOpen(): void {
    this._ui.tabBelong.selectedIndex = 0;
    // Called directly, because setting a tab that is already selected may raise no event.
    this._show(0);
  }

  /** The first tab shows all camps. */
  private _show(tab: number): void {
    if (tab < 0) return;
    // Tab 0 looks up index -1, finds nothing and falls back to all camps; tab 1 is the first entry
    // of campArr.
    this._bonds = bondsOf(CardCamp.campArr[tab - 1] ?? CardCamp.ALL);
    this._ui.listSkill.array = this._bonds;
    this._ui.listSkill.scrollTo(0);
    this._ui.listSkill.getComponent(ListPopComp)?.exe();
  }
}

/** One for each hero: as it first has the skill. */
function bondsOf(camp: number): Bond[] {
  const forms = TplTable.getTbl(CardTpl)
    .getFlattenList()
    .filter((form) => camp === CardCamp.ALL || form.camp === camp);
  const bonds = new Map<number, Bond>();
  for (const card of forms) {
    const bond = bondOf(card);
    const skill = bond && SkillTpl.queryByIDNLevel(bond.dwBaseId);
    // Entries go by skill id, and the first form in table order wins. Later forms with a higher
    // level of the same skill add nothing.
    if (skill && !bonds.has(skill.id)) bonds.set(skill.id, { skill, card });
  }
  return [...bonds.values()];
}

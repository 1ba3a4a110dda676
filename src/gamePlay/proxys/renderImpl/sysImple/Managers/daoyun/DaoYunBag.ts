/*
 * Lists the talents of a hero's job so that another one can be worn. `showMe` keeps the card
 * before opening, because `afterOpen` builds the rows from it. Each row carries its own `choose`,
 * which leads back to `changeDaoYun`: that asks the manager and closes without waiting for the
 * answer.
 */
import type { Card } from '#game';
import { ManagerBase, SysRef, UIStage } from '#game';
import { daoyunbeibaoUI } from '#views';
import { DaoYunTpl } from './DaoYunTpl';

/** Chooses the talent that a hero wears. */
export class DaoYunBag extends ManagerBase<daoyunbeibaoUI> {
  private _card: Card | null = null;

  constructor() {
    super(daoyunbeibaoUI);
  }

  showMe(card: Card): void {
    this._card = card;
    this.openMe();
  }

  changeDaoYun(skillId: number): void {
    if (this._card) SysRef.daoyunManager.changeDaoYun(skillId, this._card.OnlyID);
    this.closeMe();
  }

  protected override initPanel(): void {
    UIStage.getMe().setFree(this);
  }

  protected override afterOpen(): void {
    const { _card: card } = this;
    if (!card) return;
    const isWorn = ({ skillId }: DaoYunTpl): boolean => skillId === card.DaoyunSkillId;
    // The worn talent comes first, the others by the stars they need. Rows show the hero's present
    // level.
    this._ui.listTalent.array = DaoYunTpl.getTplByJob(card.job)
      .toSorted((a, b) => Number(isWorn(b)) - Number(isWorn(a)) || a.useCondition - b.useCondition)
      .map((row) => ({
        row,
        level: card.DaoyunSkillLev || 1,
        isWorn: isWorn(row),
        isUsable: card.Star >= row.useCondition,
        choose: () => this.changeDaoYun(row.skillId),
      }));
  }
}

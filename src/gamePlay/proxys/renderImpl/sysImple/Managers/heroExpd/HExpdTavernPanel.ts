/*
 * Lists the heroes of the manager's last tavern answer and hires the one selected. The manager
 * stores that answer before it opens this panel, and afterOpen builds the cards from it anew each
 * time.
 */
import { Card, ManagerBase, SendMsgTools, SysRef, UIStage } from '#game';
import { yuanzheng4UI } from '#views';
import type { TavernHero } from './HExpdTavernCell';

const NOBODY = 2244; // 请先选择一位英雄

/** Somebody in the tavern would come along. */
export class HExpdTavernPanel extends ManagerBase<yuanzheng4UI> {
  constructor() {
    super(yuanzheng4UI);
  }

  protected override initPanel(): void {
    UIStage.getMe().setFree(this);
    this._ui.btnConfirm.on('click', this, this._hire);
  }

  protected override afterOpen(): void {
    super.afterOpen();
    const { heroExpdManager: march } = SysRef;
    const { btnConfirm, listHeros } = this._ui;
    const { infos = [], subId = 0 } = march.tavernInfo ?? {};
    // Clears the choice of an earlier opening, so that confirming can't hire whoever now has that
    // index.
    listHeros.selectedIndex = -1;
    listHeros.array = infos.map(({ info, nId }): TavernHero => {
      const { cardid = 0, cardlev: lev, cardonlyid, cardqualev: insqua } = info ?? {};
      return { hero: new Card({ cardid, lev, cardonlyid, insqua }), nid: nId };
    });
    // For a tavern on level 5 the button works from current level 4 on.
    btnConfirm.disabled = march.curLev < subId - 1;
  }

  private _hire(): void {
    const { listHeros } = this._ui;
    const guest = listHeros.array[listHeros.selectedIndex];
    if (!guest) {
      SendMsgTools.messageLocalText(NOBODY);
      return;
    }
    SysRef.heroExpdManager.selectTavernHero(guest.hero.OnlyID);
    this.closeMe();
  }
}

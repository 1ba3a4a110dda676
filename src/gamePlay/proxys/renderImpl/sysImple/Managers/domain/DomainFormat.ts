import type { Card } from '#game';
import { AdvFmtManager, CardTool, SendMsgTools, SysRef } from '#game';

const AT_LEAST = 1844; // 至少上阵&0&位英雄

/** Sets the heroes who go for a cell. If they win they stay there, so each line-up begins empty. */
export class DomainFormat extends AdvFmtManager {
  protected override afterOpen(): void {
    this._data[this.getFmtType(this._fmtType)] = {};
    super.afterOpen();
  }

  override reqSave(): void {
    if (this.nowHeroNum) super.reqSave();
    else SendMsgTools.messageLocalText(AT_LEAST, [1]);
  }

  /** Nor do those come whose linked partner holds a cell. */
  protected override canAdd2Candi(card: Card): boolean {
    const partner = card.linkOnlyId ? CardTool.getCard(card.linkOnlyId) : null;
    return super.canAdd2Candi(card) && !(partner && SysRef.domainManager.isFighting(partner.OnlyID));
  }
}

import type { Card } from '#game';
import { AdvFmtManager, CardTool, SendMsgTools, SysRef } from '#game';

const AT_LEAST = 1844; // 至少上阵&0&位英雄

/** Sets the heroes who go for a cell. */
export class DomainFormat extends AdvFmtManager {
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

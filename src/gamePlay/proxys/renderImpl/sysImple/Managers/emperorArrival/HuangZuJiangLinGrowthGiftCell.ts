import { EconomySrv, GrowthTierCell, SendMsgTools, Texts } from '#game';

const NOT_YET = 575; // 尚未达成购买条件
const TOO_FEW_STARS = 576; // 英雄星级不足，暂时无法购买

/** A star of a hero who may arrive. Its pack says why it can't be had. */
export class HuangZuJiangLinGrowthGiftCell extends GrowthTierCell {
  protected override get btnBuyDisable(): boolean {
    return false;
  }

  protected override btnBuyCall(): void {
    const { canGet, lastNum, tpl } = this.dataSource;
    if (!canGet) SendMsgTools.messageLocalText(tpl.serType ? TOO_FEW_STARS : NOT_YET);
    else if (lastNum > 0) EconomySrv.rechargeGoods(tpl.nrechargeid);
    else SendMsgTools.messageLocalText(Texts.SOLD_OUT);
  }
}

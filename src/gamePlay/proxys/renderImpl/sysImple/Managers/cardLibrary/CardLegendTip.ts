import type { Card } from '#game';
import { CardLibraTpl, OthersManager, SendMsgTools, StrTools, SysRef, TipsBase } from '#game';
import { tujian1UI } from '#views';
import { CardLibraCmd } from './CardLibraCmd';

const NOT_WRITTEN = 1175; // 该英雄的传记还在撰写中

/** A hero's biography, and what the player gets for having met it. */
export class CardLegendTip extends TipsBase<tujian1UI, Card> {
  constructor() {
    super(tujian1UI);
  }

  override open(card: Card): void {
    if (CardLibraTpl.getCardLibInfoBySign(card.Sign)?.desc) super.open(card);
    else SendMsgTools.messageLocalText(NOT_WRITTEN);
  }

  protected override initManager(): void {
    super.initManager();
    this.followOpen({ [CardLibraCmd.RET_GET]: this.refresh });
  }

  protected override initPanel(): void {
    super.initPanel();
    this._ui.btnGet.on('click', this, this._claim);
  }

  protected override renderInfo(): void {
    const { _info: card, _ui } = this;
    const { desc = '', yb = 0 } = CardLibraTpl.getCardLibInfoBySign(card.Sign) ?? {};
    const { cardLibraManager } = SysRef;
    _ui.labTitle.text = `【${card.Tpl.title} ${card.Name}】`;
    _ui.labDesc.innerHTML = StrTools.formatHTML(desc, '#EDEEF0', 22);
    this.fit(_ui.labDesc);
    _ui.labReward.text = `${yb}`;
    _ui.boxGet.visible = yb > 0 && !cardLibraManager.hasGet(card.Sign);
    _ui.imgTip.visible = cardLibraManager.isTip(card.Sign);
    _ui.btnGet.disabled = !_ui.imgTip.visible;
  }

  private _claim(): void {
    OthersManager.AddWealthShow = true;
    this.sendRpcNotice(CardLibraCmd.REQ_GET, { heroId: this._info.Sign });
  }
}

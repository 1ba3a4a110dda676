import { Box } from '#engine';
import type { CardTpl } from '#game';
import { heroPicture, SendMsgTools, SysRef, UITools } from '#game';
import type { pbQianChouResult } from '#netData';

const TOO_EARLY = 1512; // 四组都抽满，才能选一组领走
const EMPTY = '1';
const FILLED = '2';

/** A slot with ten draws, or without. */
export interface KeptDraws {
  readonly index: number;
  readonly backInfo: pbQianChouResult | null;
  /** Who stands for them. */
  readonly card: CardTpl | null;
  readonly btnStr: string;
  /** The player has kept it. */
  readonly isGot: boolean;
  /** It can be kept now. */
  readonly canTake: boolean;
  /** One was kept, and no gift gives another choice. */
  readonly isOver: boolean;
}

/** One of the four slots. */
export class QianChouCell extends Box<KeptDraws> {
  protected override onAwake(): void {
    super.onAwake();
    this.nodes.getBtn.on('click', this, this._tapped);
    this.nodes.fdj.on('click', this, () => this._look(true));
  }

  override set dataSource(slot: KeptDraws) {
    super.dataSource = slot;
    if (!slot) return;
    const { backInfo, btnStr, canTake, card, isGot } = slot;
    UITools.showViewSwitcherByName(this.nodes.bgBox, backInfo ? FILLED : EMPTY);
    const picture = this.nodes.card;
    picture.visible = !!card;
    if (card) picture.dataSource = heroPicture(card);
    this.nodes.getBtn.visible = this.nodes.fdj.visible = !!backInfo;
    this.nodes.getBtn.label = btnStr;
    this.nodes.getBtn.gray = !canTake;
    this.nodes.getBtn.nodes.tip.visible = canTake;
    this.nodes.gotBox.visible = isGot;
  }

  private _tapped(): void {
    const { canTake, isOver } = this.dataSource;
    if (canTake) this._look(false);
    else if (!isOver) SendMsgTools.msgByID(TOO_EARLY);
  }

  private _look(isChaKan: boolean): void {
    const { backInfo, index } = this.dataSource;
    if (backInfo) SysRef.qianchouFrame.qianchouManager.openShiLian(backInfo, isChaKan, index);
  }
}

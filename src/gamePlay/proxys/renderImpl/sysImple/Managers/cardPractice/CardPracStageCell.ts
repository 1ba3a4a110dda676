import { Box } from '#engine';
import type { SkEffect } from '#game';
import { HTMLColor, ResGetTools, RTTool, SendMsgTools, StrTools, Texts } from '#game';
import { CardPracChaPanel } from './CardPracChaPanel';
import { CardPracTipPanel } from './CardPracTipPanel';
import type { StageNode } from './StageNode';
import { untilOpen } from './untilOpen';

const CLOSED = 580; // 章节未开放
const OPENS = 581; // 距离开放：
const GLOW = 1138;
const SIZE = 28;
const NOTICE = '#2cb48b';

/** A stage on the way through its chapter. */
export class CardPracStageCell extends Box<StageNode> {
  private _glow: SkEffect | null = null;

  protected override onAwake(): void {
    super.onAwake();
    this.on('click', this, this._tap);
  }

  override set dataSource(node: StageNode) {
    super.dataSource = node;
    if (!node) return;
    const { canCha, clear, tpl } = node;
    const isOpen = canCha && node.day >= tpl.openDay;
    const isNext = isOpen && !clear;
    this.nodes.name.text = `${tpl.chapter}-${tpl.stage} ${tpl.txt}`;
    this.nodes.bg.visible = isNext;
    this.nodes.imgDone.visible = clear;
    this.nodes.imgLock.visible = !isOpen;
    this.nodes.imgWar.visible = isNext;
    if (!isNext) this._glow?.dispose();
    if (!isNext) this._glow = null;
    else this._glow ??= ResGetTools.playSkEffect(this.nodes.eff, GLOW, 'texiao', true);
  }

  private _tap(): void {
    const node = this.dataSource;
    if (!node.canCha) SendMsgTools.messageLocalText(Texts.STAGES_BEFORE);
    else if (node.day >= node.tpl.openDay) CardPracChaPanel.getMe().showMe(node);
    else {
      const plain = (id: number): string => RTTool.cStr(StrTools.getLocalText(id), HTMLColor.NORMAL_COFFEE, SIZE);
      CardPracTipPanel.getMe().showMe(plain(CLOSED), plain(OPENS) + RTTool.cStr(untilOpen(node), NOTICE, SIZE));
    }
  }
}

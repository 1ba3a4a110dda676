import { Box } from '#engine';
import { StrTools, UITools } from '#game';
import type { GotBuff } from './HeroExpdManager';

const BEHIND = 0.9;
/** How much it brings, in its description. */
const GAIN = /\d+(\.\d+)?%/;

/** A talisman. */
export class HExpdBuffCell extends Box<GotBuff> {
  override set dataSource(buff: GotBuff) {
    super.dataSource = buff;
    if (!buff) return;
    const { card } = this.nodes;
    const { desc, name, quality, skillInfo, targetType } = buff.tpl;
    card.nodes.boxIcon.resID = `talisman_${skillInfo.split('_')[0]}.png`;
    card.nodes.labName.text = name;
    card.nodes.labGain.text = GAIN.exec(desc)?.[0] ?? '';
    card.nodes.labDesc.innerHTML = StrTools.formatHTML(desc, '#5A5A5A', 20);
    UITools.showViewSwitcherByName(card.nodes.boxTargetType, targetType);
    UITools.showViewSwitcherByName(card.nodes.boxQuality, quality);
  }

  /** It can be taken now; those beside it step back. */
  set chosen(isChosen: boolean) {
    const { card } = this.nodes;
    for (const node of [card.nodes.btnSelect, card.nodes.imgSelect]) node.visible = isChosen;
    card.scaleX = card.scaleY = isChosen ? 1 : BEHIND;
    this.zOrder = Number(isChosen);
  }
}

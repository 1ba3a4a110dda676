import type { Sprite } from '#engine';
import { Box, Label, RichText } from '#engine';
import { EditorImg, StrTools, UITools } from '#game';
import type { GotBuff } from './HeroExpdManager';

const BEHIND = 0.9;

/** A talisman. */
export class HExpdBuffCell extends Box<GotBuff> {
  override set dataSource(buff: GotBuff) {
    super.dataSource = buff;
    if (!buff) return;
    const { _card: card } = this;
    const { desc, name, quality, skillInfo, targetType } = buff.tpl;
    card.getChildByName('boxIcon', EditorImg)!.resID = `talisman_${skillInfo.split('_')[0]}.png`;
    card.getChildByName('labName', Label)!.text = name;
    card.getChildByName('labDesc', RichText)!.innerHTML = StrTools.formatHTML(desc, '#5A5A5A', 20);
    UITools.showViewSwitcherByName(card.getChildByName('boxTargetType'), targetType);
    UITools.showViewSwitcherByName(card.getChildByName('boxQuality'), quality);
  }

  /** It can be taken now; those beside it step back. */
  set chosen(isChosen: boolean) {
    const { _card: card } = this;
    for (const name of ['btnSelect', 'imgSelect']) card.getChildByName(name)!.visible = isChosen;
    card.scaleX = card.scaleY = isChosen ? 1 : BEHIND;
    this.zOrder = Number(isChosen);
  }

  private get _card(): Sprite {
    return this.nodes.card;
  }
}

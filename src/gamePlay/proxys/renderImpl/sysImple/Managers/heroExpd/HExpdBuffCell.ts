import { Box, Label, RichText } from '#engine';
import { EditorImg, StrTools, UITools } from '#game';
import type { GotBuff } from './HeroExpdManager';

/** A talisman. */
export class HExpdBuffCell extends Box<GotBuff> {
  override set dataSource(buff: GotBuff) {
    super.dataSource = buff;
    if (!buff) return;
    const { desc, name, quality, skillInfo, targetType } = buff.tpl;
    this.getChildByName('boxIcon', EditorImg)!.resID = `talisman_${skillInfo.split('_')[0]}.png`;
    this.getChildByName('labName', Label)!.text = name;
    this.getChildByName('labDesc', RichText)!.innerHTML = StrTools.formatHTML(desc, '#5A5A5A', 20);
    UITools.showViewSwitcherByName(this.getChildByName('boxTargetType'), targetType);
    UITools.showViewSwitcherByName(this.getChildByName('boxQuality'), quality);
  }

  /** It can be taken now. */
  set chosen(isChosen: boolean) {
    for (const name of ['btnSelect', 'imgSelect']) this.getChildByName(name)!.visible = isChosen;
  }
}

import { Box, Button, Label } from '#engine';
import type { SkillTpl } from '#game';
import { codeSkin, EditorImg, SkillTips } from '#game';
import { effectOf, ZhuwangSkillPanel } from './ZhuwangSkillPanel';

export interface PreparedArt {
  /** Its place, from 0. */
  readonly info: { readonly itemid?: number };
  readonly art: SkillTpl | null;
}

const COUNT = 8;

/** One of the arts that are prepared for all teams. */
export class ZhuwangDefaultCell extends Box<PreparedArt> {
  protected override onAwake(): void {
    super.onAwake();
    this.getChildByName('btnOnClick')!.on('click', this, () =>
      ZhuwangSkillPanel.getMe().change(this.dataSource?.info.itemid ?? 0),
    );
    this.getChildByName('imgSkill')!.on('click', this, () => {
      const { art, info } = this.dataSource!;
      if (ZhuwangSkillPanel.getMe().take(info.itemid ?? 0) || !art) return;
      SkillTips.getMe().open({ act: true, baseInfo: art });
    });
  }

  override set dataSource(prepared: PreparedArt) {
    super.dataSource = prepared;
    if (!prepared) return;
    const { art, info } = prepared;
    const place = info.itemid ?? 0;
    this.getChildByName('labSkillName', Label)!.text = place >= 0 && place < COUNT ? `技能${place + 1}` : '';
    this.getChildByName('labArt', Label)!.text = art?.name ?? '';
    this.getChildByName('labEffect', Label)!.text = effectOf(art);
    this.getChildByName('imgSkill', EditorImg)!.resID = art ? `${art.resID}.png` : '';
    const button = this.getChildByName('btnOnClick', Button)!;
    button.skin = codeSkin('sbtn_red.png');
    button.label = '更换';
  }
}

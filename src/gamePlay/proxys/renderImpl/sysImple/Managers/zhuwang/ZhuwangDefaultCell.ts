/*
 * Shows one prepared art and passes taps on to `ZhuwangSkillPanel`. The place of the art, counted
 * from 0, travels as `info.itemid` and counts as 0 when absent. Both click handlers read
 * `dataSource` at the time of the tap, so they follow whatever the cell shows then.
 */
import { Box } from '#engine';
import type { SkillTpl } from '#game';
import { codeSkin, SkillTips } from '#game';
import { effectOf, ZhuwangSkillPanel } from './ZhuwangSkillPanel';

interface PreparedArt {
  /** Its place, from 0. */
  readonly info: { readonly itemid?: number };
  readonly art: SkillTpl | null;
}

const COUNT = 8;

/** One of the arts that are prepared for all teams. */
export class ZhuwangDefaultCell extends Box<PreparedArt> {
  protected override onAwake(): void {
    super.onAwake();
    this.nodes.btnOnClick.on('click', this, () => ZhuwangSkillPanel.getMe().change(this.dataSource?.info.itemid ?? 0));
    this.nodes.imgSkill.on('click', this, () => {
      const { art, info } = this.dataSource;
      // The panel gets the tap first; the tips open only if `take` declines it and the place holds
      // an art.
      if (ZhuwangSkillPanel.getMe().take(info.itemid ?? 0) || !art) return;
      SkillTips.getMe().open({ act: true, baseInfo: art });
    });
  }

  override set dataSource(prepared: PreparedArt) {
    super.dataSource = prepared;
    if (!prepared) return;
    const { art, info } = prepared;
    const place = info.itemid ?? 0;
    // Place 0 reads 技能1 and place 7 reads 技能8; places outside that range get no label.
    this.nodes.labSkillName.text = place >= 0 && place < COUNT ? `技能${place + 1}` : '';
    this.nodes.labArt.text = art?.name ?? '';
    this.nodes.labEffect.text = effectOf(art);
    this.nodes.imgSkill.resID = art ? `${art.resID}.png` : '';
    const button = this.nodes.btnOnClick;
    button.skin = codeSkin('btn_lv1_base.png');
    button.label = '更换';
  }
}

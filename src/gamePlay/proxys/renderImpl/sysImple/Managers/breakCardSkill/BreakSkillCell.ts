import { Box, Label } from '#engine';
import type { ShownCardSkill } from '#game';
import { EditorImg } from '#game';

/** A skill, how far it has come, and whether it can go on. */
export interface BrokenSkill extends ShownCardSkill {
  readonly floor: number;
  readonly top: number;
  readonly tip: boolean;
}

export class BreakSkillCell extends Box<BrokenSkill> {
  override set dataSource(skill: BrokenSkill) {
    super.dataSource = skill;
    if (!skill?.baseInfo) return;
    const { act, baseInfo, floor, tip, top } = skill;
    const icon = this.getChildByName('icon', EditorImg)!;
    icon.resID = `${baseInfo.resID}.png`;
    icon.gray = !act;
    this.getChildByName('name', Label)!.text = baseInfo.name;
    this.getChildByName('level', Label)!.text = `${baseInfo.level}`;
    this.getChildByName('floor', Label)!.text = `${floor}/${top}重`;
    this.getChildByName('tip')!.visible = tip;
  }
}

/*
 * Fills one skill's cell whenever the list hands it an entry; an entry that is missing or has no
 * baseInfo is still stored, but the nodes then keep what they last showed.
 */
import { Box } from '#engine';
import type { ShownCardSkill } from '#game';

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
    const icon = this.nodes.icon;
    icon.resID = `${baseInfo.resID}.png`;
    icon.gray = !act;
    this.nodes.name.text = baseInfo.name;
    this.nodes.level.text = `${baseInfo.level}`;
    this.nodes.floor.text = `${floor}/${top}重`;
    this.nodes.tip.visible = tip;
  }
}

import { Box, Label } from '#engine';
import type { Milestone } from './TombRwdPanel';
import { Claim } from './tombRules';

/** A chest over the bar of a chapter's stars. */
export class TombStarChest extends Box<Milestone> {
  override set dataSource(milestone: Milestone) {
    super.dataSource = milestone;
    if (!milestone) return;
    const { isGet, tpl } = milestone;
    this.getChildByName('shut')!.visible = isGet !== Claim.GOT;
    this.getChildByName('open')!.visible = isGet === Claim.GOT;
    this.getChildByName('tip')!.visible = isGet === Claim.DUE;
    this.getChildByName('num', Label)!.text = `${tpl.starNum} 星`;
  }
}

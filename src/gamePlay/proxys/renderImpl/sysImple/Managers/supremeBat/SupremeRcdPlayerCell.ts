/*
 * Draws one side of a finished or coming pairing, or a bye when the player is null. The result is
 * set apart from the player, through `setRst`.
 */
import { Box } from '#engine';
import { FeatureTool, StrTools, UITools } from '#game';
import type { pbFightBriefingPlayer } from '#netData';

/** One of two who have met; nobody is a bye. */
export class SupremeRcdPlayerCell extends Box<pbFightBriefingPlayer | null> {
  override set dataSource(player: pbFightBriefingPlayer | null) {
    super.dataSource = player;
    for (const part of [
      this.nodes.cp,
      this.nodes.boxSide,
      this.nodes.imgHead,
      this.nodes.imgBorder,
      this.nodes.imgBgLev,
      this.nodes.img,
    ]) {
      // Parts that a layout lacks are passed over.
      if (part) part.visible = !!player;
    }
    this.nodes.labBye.visible = !player;
    const name = this.nodes.lblName;
    const level = this.nodes.lblLev;
    // For a bye the text comes from the label's `ui`, so that a reused cell does not keep the name
    // of the player before.
    name.text = player?.name ?? `${name.ui.text ?? ''}`;
    level.text = player ? `${player.level}` : '';
    // Portrait and power need a player; everything a bye has to reset is done above.
    if (!player) return;
    FeatureTool.setPortrait(this.nodes.imgHead, this.nodes.imgBorder, player.headid, player.headframeid);
    const power = this.nodes.cp;
    if (power) power.text = StrTools.getCurrencyStr(Number(player.fightscore));
  }

  /** "win", "lose" or nothing yet. */
  setRst(flag = ''): void {
    UITools.showViewSwitcherByName(this.nodes.boxSide, flag);
  }
}

import { Box } from '#engine';
import { FeatureTool, StrTools, UITools } from '#game';
import type { pbFightBriefingPlayer } from '#netData';

/** One of two who have met; nobody is a bye. */
export class SupremeRcdPlayerCell extends Box<pbFightBriefingPlayer | null> {
  override set dataSource(player: pbFightBriefingPlayer | null) {
    super.dataSource = player;
    for (const name of ['cp', 'boxSide', 'imgHead', 'imgBorder', 'imgBgLev', 'img']) {
      const part = this.getChildByName(name);
      if (part) part.visible = !!player;
    }
    this.nodes.labBye.visible = !player;
    const name = this.nodes.lblName;
    const level = this.nodes.lblLev;
    name.text = player?.name ?? `${name.ui.text ?? ''}`;
    level.text = player ? `${player.level}` : '';
    if (!player) return;
    this.nodes.imgHead.skin = FeatureTool.getIcon(player.headid);
    FeatureTool.setCosPortBorder(this.nodes.imgBorder, player.headframeid);
    const power = this.nodes.cp;
    if (power) power.text = StrTools.getCurrencyStr(Number(player.fightscore));
  }

  /** "win", "lose" or nothing yet. */
  setRst(flag = ''): void {
    UITools.showViewSwitcherByName(this.nodes.boxSide, flag);
  }
}

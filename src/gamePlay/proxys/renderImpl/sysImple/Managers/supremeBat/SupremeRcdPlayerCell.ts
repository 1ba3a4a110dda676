import { Box, Label, Picture } from '#engine';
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
    this.getChildByName('labBye')!.visible = !player;
    const name = this.getChildByName('lblName', Label)!;
    const level = this.getChildByName('lblLev', Label)!;
    name.text = player?.name ?? `${name.ui.text ?? ''}`;
    level.text = player ? `${player.level}` : '';
    if (!player) return;
    this.getChildByName('imgHead', Picture)!.skin = FeatureTool.getIcon(player.headid);
    FeatureTool.setCosPortBorder(this.getChildByName('imgBorder', Picture)!, player.headframeid);
    const power = this.getChildByName('cp', Label);
    if (power) power.text = StrTools.getCurrencyStr(Number(player.fightscore));
  }

  /** "win", "lose" or nothing yet. */
  setRst(flag = ''): void {
    UITools.showViewSwitcherByName(this.getChildByName('boxSide'), flag);
  }
}

import { Box, Label, Picture } from '#engine';
import { FeatureTool, StrTools, TimerServer, UITools } from '#game';
import type { pbLeiTaiFightRec } from '#netData';
import { RecTip } from './RecTip';
import { sideOf } from './sides';

const POINTS = 1477; // 积分：&0&

/** A series in the ring: who, how it ended, and the points since. */
export class RecordCell extends Box<pbLeiTaiFightRec> {
  protected override onAwake(): void {
    super.onAwake();
    this.nodes.detail.on('click', this, () => RecTip.getMe().open(this.dataSource));
  }

  override set dataSource(row: pbLeiTaiFightRec) {
    super.dataSource = row;
    if (!row) return;
    for (const [i, player] of [row.player1, row.player2].entries()) {
      if (!player) continue;
      const { frame, lev, look, name } = sideOf(player);
      const n = i + 1;
      const texts = {
        [`name${n}`]: name,
        [`lev${n}`]: `${lev}级`,
        [`pt${n}`]: StrTools.getLocalText(POINTS, [player.finalpoint]),
      };
      for (const [label, text] of Object.entries(texts)) this.getChildByName(label, Label)!.text = text;
      this.getChildByName(`head${n}`, Picture)!.skin = FeatureTool.getIcon(look);
      FeatureTool.setCosPortBorder(this.getChildByName(`border${n}`, Picture)!, frame);
      UITools.showViewSwitcherByName(this.getChildByName(`res${n}`), row.win === (i === 0) ? 'win' : 'lose');
    }
    this.nodes.time.text = TimerServer.formatByMiniSec('[yy]-[mo]-[dd] [hh]:[mm]:[ss]', row.thetime * 1000);
  }
}

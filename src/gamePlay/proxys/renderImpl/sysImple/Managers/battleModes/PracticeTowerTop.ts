/*
 * Shows one of the leading climbers with medal, name, record and portrait, or an unclaimed place
 * when `noOne` is set. An unclaimed place still has its rank, so it keeps its medal.
 */
import { Box } from '#engine';
import { StrTools } from '#src/game/orv/render/sysTools/utils/StrTools';
import { Texts } from '#src/game/orv/render/sysTools/utils/Texts';
import { medalOf } from '../activity/showPlace';
import { showPlayer } from '../contest/showPlayer';
import { FeatureTool } from '../role/FeatureTool';
import type { Climber } from './ClimberRanking';

const WAVE = 1078; // 第&0&波

/** One of the three best climbers. A tap shows who they are. */
export class PracticeTowerTop extends Box<Climber> {
  protected override onAwake(): void {
    super.onAwake();
    this.on('click', this, () => showPlayer(this.dataSource?.onlyid));
  }

  override set dataSource(climber: Climber) {
    super.dataSource = climber;
    if (!climber) return;
    const { endless, headframe = 0, headId, name, noOne, rank, record } = climber;
    const { getLocalText } = StrTools;
    this.nodes.labName.text = noOne ? getLocalText(Texts.NOBODY_YET) : (name ?? '');
    // The record counts waves in an endless mode and floors elsewhere: an endless record of 86
    // reads "第86波". A missing record counts as 0.
    this.nodes.labFloor.text = noOne ? '--' : getLocalText(endless ? WAVE : Texts.FLOOR, [record ?? 0]);
    this.nodes.imgRank.skin = medalOf(rank);
    const head = this.nodes.imgHead;
    head.visible = !noOne;
    // Nobody has no portrait to set; the head was hidden just above, so one drawn earlier does not
    // show through.
    if (noOne) return;
    FeatureTool.setPortrait(head, this.nodes.imgBorder, headId ?? 1, headframe);
  }
}

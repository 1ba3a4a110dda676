/*
 * Shows a milestone with its reward, the first player to reach it and whether the reward is taken.
 * The setter derives the look from srvData and bit, and the taps read the current milestone when
 * they happen.
 */
import { Box } from '#engine';
import type { Reply } from '#game';
import { FeatureTool, ItemTool, StrTools, SysRef, Texts } from '#game';
import type { RankAchTpl } from './RankAchTpl';
import { RankDetailTip } from './RankDetailTip';

export interface Milestone {
  readonly tpl: RankAchTpl;
  /** Who was first there; null as long as nobody is. */
  readonly srvData: Reply<'28.2'>['infos'][number]['playerinfo'];
  /** The player has the reward. */
  readonly bit: boolean;
}

/** Something to reach, who was first, and what all players get for it. */
export class RankAchCell extends Box<Milestone> {
  protected override onAwake(): void {
    super.onAwake();
    // The id is read at the tap, because the cell has no data yet when it awakes and may get other
    // data later.
    this.nodes.scaBtnLook.on('click', this, () => RankDetailTip.getMe().open({ index: this.dataSource.tpl.id }));
    this.nodes.head.on('click', this, this._showFirst);
  }

  /**
   * Declared along with the setter, since a class that overrides one half of an accessor hides the
   * inherited other half.
   */
  override get dataSource(): Milestone {
    return super.dataSource!;
  }
  override set dataSource(milestone: Milestone) {
    super.dataSource = milestone;
    if (!milestone) return;
    const { bit, srvData: first, tpl } = milestone;
    this.nodes.htmlRewTips.innerHTML = StrTools.formatHTML(tpl.desc, '#242424', 22);
    this.nodes.rwds.array = ItemTool.splitAsItems(tpl.reward).map((item) => ({
      item,
      got: bit,
    }));
    const name = this.nodes.labName;
    name.text = StrTools.asWritten(first?.playername ?? StrTools.getLocalText(Texts.NOBODY_YET));
    name.color = first ? '#101425' : '#969696';
    const head = this.nodes.head;
    head.visible = !!first;
    if (first) head.nodes.imgIcon.skin = FeatureTool.getIcon(first.headid);
    this.nodes.lev.text = first ? StrTools.getLocalText(Texts.LEVEL, [first.playerlevel]) : '';
    // Ready means that somebody has been first and this player hasn't taken the reward. With
    // nobody there and bit false, neither this nor labGot shows.
    this.nodes.backReady.visible = !!first && !bit;
    this.nodes.labGot.visible = bit;
    this.nodes.scaBtnLook.visible = !!first;
  }

  private _showFirst(): void {
    const { srvData: first } = this.dataSource;
    if (first) SysRef.othersManager.reqTargetInfo(first.playeronlyid);
  }
}

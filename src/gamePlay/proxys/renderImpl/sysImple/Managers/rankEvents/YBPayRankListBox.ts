import { Box } from '#engine';
import { FeatureTool, MyLogicData, medalOf, StrTools, SysRef } from '#game';
import type { Int64 } from '#netData';

export interface RankedPayer {
  readonly rank: number;
  readonly name: string;
  readonly head: number;
  readonly headFrame: number;
  readonly val: number;
  /** Robots have none. */
  readonly guid?: Int64;
}

/** A place in a ranking: a tap tells more of who has it. */
export class YBPayRankListBox extends Box<RankedPayer> {
  protected override onAwake(): void {
    super.onAwake();
    this.on('click', this, this._ask);
  }

  override set dataSource(row: RankedPayer) {
    super.dataSource = row;
    if (!row) return;
    const { head, headFrame, name, rank, val } = row;
    const medal = medalOf(rank);
    this.nodes.imgRank.skin = medal;
    this.nodes.labRank.text = medal ? '' : `${rank}`;
    this.nodes.name.text = name;
    FeatureTool.setPortrait(this.nodes.imgHead, this.nodes.imgFrame, head, headFrame);
    this.nodes.val.text = StrTools.getCurrencyStr(val);
  }

  private _ask(): void {
    const { guid } = this.dataSource;
    if (guid && `${guid}` !== `${MyLogicData.roleOnlyId}`) SysRef.othersManager.reqTargetInfo(guid);
  }
}

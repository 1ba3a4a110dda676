import type { Label } from '#engine';
import { Box } from '#engine';
import type { ItemRecord } from '#game';
import { codeSkin, FeatureTool, StrTools } from '#game';

/** Of the first three places. */
export const medals: readonly string[] = ['1st.png', '2nd.png', '3rd.png'];

interface BossPlace {
  readonly rank: number;
  /** Where the places begin that end with `rank`, if there are several. */
  readonly lastRank?: number;
  readonly name?: string;
  readonly dps?: number;
  readonly headId?: number;
  readonly headFrameId?: number;
  readonly item?: readonly ItemRecord[];
}

/** A place in the ranking of the fair's boss: whose it is, or what it brings. */
export class NyCSBossRankCell extends Box<BossPlace> {
  override set dataSource(place: BossPlace) {
    super.dataSource = place;
    if (!place) return;
    const { dps = 0, headFrameId = 0, headId = 0, item = [], lastRank = 0, name = '', rank } = place;
    const medal = medals[rank - 1];
    const frame = this.nodes.imgFrame;
    if (frame) FeatureTool.setCosPortBorder(frame, headFrameId);
    const head = this.nodes.imgHead;
    if (head) head.skin = FeatureTool.getIcon(headId);
    const items = this.nodes.listItem;
    if (items) items.array = item;
    this._write(this.nodes.val, StrTools.getCurrencyStr(dps));
    this._write(this.nodes.name, name);
    const badge = this.nodes.imgRank;
    badge.visible = !!medal;
    if (medal) badge.skin = codeSkin(medal);
    this._write(this.nodes.labRank, medal ? '' : lastRank > 0 ? `${lastRank}-${rank}` : `${rank}`);
  }

  private _write(label: Label | undefined, text: string): void {
    if (label) label.text = text;
  }
}

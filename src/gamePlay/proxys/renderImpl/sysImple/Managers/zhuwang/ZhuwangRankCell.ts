/*
 * Fills one row of a ranking from a rank and the player's data. Setting `dataSource` picks either
 * a medal picture or a written rank, then name, points, head and frame; an empty entry leaves the
 * nodes as they were.
 */
import { Box } from '#engine';
import type { TextName } from '#game';
import { codeSkin, FeatureTool, StrTools, Texts } from '#game';
import { ZhuwangTpl } from './ZhuwangTpl';

/** Somebody in a ranking, as several messages name their fields. */
export interface RankedPlayer {
  readonly szName?: string;
  readonly szname?: string;
  readonly playVal?: number;
  readonly nVal?: number;
  readonly val?: number;
  readonly index?: number;
  readonly headFrameId?: number;
  readonly headframeid?: number;
  readonly headframeId?: number;
  readonly headId?: number;
  readonly headid?: number;
}
interface RankedEntry {
  /** From 1. */
  readonly rank: number;
  readonly data: RankedPlayer;
  /** Whose ranking it is: "overlord" is that of the tower. */
  readonly man?: string;
}

/**
 * Indexed by rank, so place 0 is only padding: rank 2 finds its picture, while 0, -1 and 4 find
 * nothing and fall back to the label.
 */
const medals = ['', '1st.png', '2nd.png', '3rd.png'];

/** A place of a ranking: of this arena, and of the overlord's tower. */
export class ZhuwangRankCell extends Box<RankedEntry> {
  override set dataSource(entry: RankedEntry) {
    super.dataSource = entry;
    if (!entry) return;
    const { data, man, rank } = entry;
    const medal = this.nodes.imgRank;
    const place = this.nodes.labRank;
    medal.visible = !!medals[rank];
    place.visible = !medal.visible;
    if (medal.visible) medal.skin = codeSkin(medals[rank]);
    place.text = rank > 0 ? `${rank}` : '未上榜';
    this._write('labName', data.szName || data.szname || '');
    // `||` passes over a 0 as well as a missing field, so the first spelling with a real value
    // wins.
    const points = data.playVal || data.nVal || data.val || 0;
    this._write('labPoint', `${points}`);
    this._write(
      'labCP',
      man === 'overlord' ? StrTools.getLocalText(Texts.FLOOR, [data.index ?? 0]) : ZhuwangTpl.at(points).rankName,
    );
    const frame = data.headFrameId || data.headframeid || data.headframeId || 0;
    FeatureTool.setCosPortBorder(this.nodes.border, frame);
    this.nodes.imgHead.skin = FeatureTool.getIcon(data.headId || data.headid || 1);
  }

  /**
   * Skips a label that the row's layout lacks, so layouts with fewer labels can share this cell.
   */
  private _write(name: TextName<ZhuwangRankCell['nodes']>, text: string): void {
    const label = this.nodes[name];
    if (label) label.text = text;
  }
}

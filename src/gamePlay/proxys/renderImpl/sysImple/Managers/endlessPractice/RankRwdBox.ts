import { Box } from '#engine';
import type { ItemRecord } from '#game';
import { medalOf } from '#game';

/** What some places of the ranking get, or everybody who comes as far in a day. */
export interface WaveRwd {
  /** The last place, or the wave. */
  readonly id: number;
  readonly lastid: number;
  readonly daily: boolean;
  readonly rwd: readonly ItemRecord[];
}

export class RankRwdBox extends Box<WaveRwd> {
  override set dataSource(entry: WaveRwd) {
    super.dataSource = entry;
    if (!entry) return;
    const { daily, id, lastid, rwd } = entry;
    const medal = daily ? '' : medalOf(id);
    this.nodes.imgRank.skin = medal;
    this.nodes.labRank.text = medal ? '' : daily ? `第${id}波` : `${lastid + 1}-${id}`;
    this.nodes.listRwd.array = rwd.map((ctn) => ({ ctn }));
  }
}

import { Box } from '#engine';
import { showPlace } from '../activity/showPlace';

/** What the places up to `id` get, from the one after `lastid` on. */
export interface RankReward {
  readonly id: number;
  readonly lastid: number;
  readonly rwd: readonly { readonly type: number; readonly value: number }[];
  /** Of what is no place in a ranking, or has a title of its own. */
  readonly name?: string;
  /** The player would get it now. */
  readonly isMine?: boolean;
}

const MEDALS = 4;
/** Long names are written smaller. */
const SHORT = 4;
const SMALL = 26;
const NORMAL = 30;
/** Above the words that say where the player is. */
const RAISED = 14;

export class RankRewardCell extends Box<RankReward> {
  override set dataSource(row: RankReward) {
    super.dataSource = row;
    if (!row) return;
    const { id, isMine = false, lastid, name, rwd } = row;
    const { boxRank, imgMine, labMine, labRank, listRwd } = this.nodes;
    labRank.fontSize = name && name.length > SHORT ? SMALL : NORMAL;
    if (name) showPlace(this, 0, name);
    else showPlace(this, id, lastid + 1 === id ? `${id}` : `${lastid + 1}-${id}`, MEDALS);
    imgMine.visible = labMine.visible = isMine;
    boxRank.centerY = labRank.centerY = isMine ? -RAISED : 0;
    listRwd.array = [...rwd];
  }
}

/*
 * Draws one line of a ranking, for a guild or for a player, depending on which of `xianMeng` and
 * `geRen` the entry carries. Setting `dataSource` redraws the nodes at once, and `_write` puts in
 * the name and the figure for both kinds.
 */
import type { Sprite } from '#engine';
import { Box } from '#engine';
import { codeSkin, UITools } from '#game';
import { nameOfSect, ThreeRealmsTools } from '../seasons/ThreeRealmsTools';
import type { RankedEntry } from './ThreeRealmsRankManager';
import { isOwnEntry, ThreeRealmsRankManager } from './ThreeRealmsRankManager';

const medals = ['1st.png', '2nd.png', '3rd.png'];
/** Where names stand above the forts of a guild. */
const ABOVE = 12;
/** Where names stand alone. */
const ALONE = 39;

/** A guild or a player in the rankings of a race. */
export class ThreeRealmsRankCell extends Box<RankedEntry> {
  override set dataSource(entry: RankedEntry) {
    super.dataSource = entry;
    // Without an entry there is nothing to take apart below, so the nodes keep their last look.
    if (!entry) return;
    const { geRen, rank, xianMeng } = entry;
    // Rank 1 reads index 0 and gets a medal; rank 4 reads index 3, finds nothing and shows its
    // number instead.
    const medal = medals[rank - 1];
    const imgRank = this.nodes.imgRank;
    const labRank = this.nodes.labRank;
    imgRank.visible = !!medal;
    labRank.visible = !medal;
    if (medal) imgRank.skin = codeSkin(medal);
    labRank.text = `${rank}`;
    this.nodes.own.visible = isOwnEntry(entry);
    const judian = this.nodes.judian;
    const icon: Sprite = this.nodes.nameIcon;
    judian.visible = !!xianMeng;
    this.nodes.name.y = xianMeng ? ABOVE : ALONE;
    icon.visible = !!geRen && ThreeRealmsTools.isShowSeasonWithNameIcon;
    if (geRen) {
      this._write(nameOfSect(geRen.nickName, geRen.sectID), `${Number(geRen.score)}`);
      const { featureData } = geRen;
      if (icon.visible)
        UITools.showViewSwitcherByName(icon, ThreeRealmsTools.affectViewBySeasonId('takeIcon', { featureData }));
    } else if (xianMeng) {
      // A guild's figure isn't read from its entry but summed from the table rows of its forts,
      // which also give the names for `judian`.
      const { nameStr, sum } = ThreeRealmsRankManager.getMe().getInfoByFortArr(xianMeng.strongholds);
      this._write(nameOfSect(xianMeng.sectName, xianMeng.sectID), `${sum}`);
      judian.text = nameStr;
    }
  }

  private _write(name: string, power: string): void {
    this.nodes.name.text = name;
    this.nodes.power.text = power;
  }
}

import { Box, Label, List } from '#engine';
import { StrTools } from '#src/game/orv/render/sysTools/utils/StrTools';
import { Texts } from '#src/game/orv/render/sysTools/utils/Texts';
import type { ItemEntry } from '#src/game/resource/pattern/resource/templates/ItemEntry';
import type { IconBox } from './IconBox';
import { showMedal } from './RankBox';

interface RankRewards {
  readonly rank: number;
  /** In place of the number, such as "4-10". */
  readonly rankDesc?: string;
  readonly rwds: readonly ItemEntry[];
}

/** What a place in a ranking brings. */
export class RankRwdsCell extends Box<RankRewards> {
  override set dataSource(row: RankRewards) {
    super.dataSource = row;
    if (!row) return;
    const { rank, rankDesc, rwds } = row;
    const label = this.getChildByName('labRank', Label)!;
    label.visible = !showMedal(this.getChildByName('boxRank'), rank);
    label.text = rank > 0 ? rankDesc || `${rank}` : StrTools.getLocalText(Texts.UNRANKED);
    this.getChildByName('rwds', List<IconBox>)!.array = rwds;
  }
}

/*
 * Fills a row of a reward table: the place as a medal or as text, and the list of items it brings.
 * The medal rule is shared with RankBox through showMedal.
 */
import type { Label, List, Sprite } from '#engine';
import { Box } from '#engine';
import { StrTools } from '#src/game/orv/render/sysTools/utils/StrTools';
import { Texts } from '#src/game/orv/render/sysTools/utils/Texts';
import type { ItemEntry } from '#src/game/resource/pattern/resource/templates/ItemEntry';
import type { IconBox } from './IconBox';
import { showMedal } from './RankBox';

interface Parts {
  readonly labRank: Label;
  readonly rwds: List<IconBox>;
  readonly boxRank?: Sprite;
}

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
    const { boxRank, labRank: label, rwds: list } = this.nodes as Parts;
    // The label gives way only when a medal is really shown; without a boxRank even the first
    // three places keep their text.
    label.visible = !showMedal(boxRank, rank);
    // Rank 4 with "4-10" reads "4-10", and an empty rankDesc falls back to "4". At rank 0 the
    // description is ignored.
    label.text = rank > 0 ? rankDesc || `${rank}` : StrTools.getLocalText(Texts.UNRANKED);
    list.array = rwds;
  }
}

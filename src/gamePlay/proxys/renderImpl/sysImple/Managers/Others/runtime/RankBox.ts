import type { Sprite } from '#engine';
import { Box, Label, Picture } from '#engine';
import { StrTools } from '#src/game/orv/render/sysTools/utils/StrTools';
import { Texts } from '#src/game/orv/render/sysTools/utils/Texts';
import { UITools } from '#src/game/orv/render/sysTools/utils/UITools';
import { FeatureTool } from '../../role/FeatureTool';

interface Rank {
  /** From 1; 0 is none. */
  readonly index: number;
  /** The player's portrait frame. */
  readonly bID?: number;
}

const MEDALS = 3;

/** Shows one of the first three by its medal. False when there is none for it. */
export function showMedal(box: Sprite | null, rank: number): boolean {
  const hasMedal = box !== null && rank >= 1 && rank <= MEDALS;
  if (box) box.visible = hasMedal;
  if (hasMedal) UITools.showViewSwitcherByName(box, rank);
  return hasMedal;
}

/** A place in a ranking: a medal for the first three, else its number. */
export class RankBox extends Box<Rank> {
  override set dataSource(rank: Rank) {
    super.dataSource = rank;
    if (!rank) return;
    const { bID, index } = rank;
    const label = this.getChildByName('labRank', Label)!;
    label.visible = !showMedal(this.getChildByName('boxRank'), index);
    label.text = index > 0 ? `${index}` : StrTools.getLocalText(Texts.UNRANKED);
    const border = this.getChildByName('border', Picture);
    if (border) FeatureTool.setCosPortBorder(border, bID ?? 0);
  }
}

import type { Label, Picture, Sprite } from '#engine';
import { Box } from '#engine';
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

interface Parts {
  readonly labRank: Label;
  readonly boxRank?: Sprite;
  readonly border?: Picture;
}

const MEDALS = 3;

/** Shows one of the first three by its medal. False when there is none for it. */
export function showMedal(box: Sprite | undefined, rank: number): boolean {
  const hasMedal = box !== undefined && rank >= 1 && rank <= MEDALS;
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
    const { border, boxRank, labRank: label } = this.nodes as Parts;
    label.visible = !showMedal(boxRank, index);
    label.text = index > 0 ? `${index}` : StrTools.getLocalText(Texts.UNRANKED);
    if (border) FeatureTool.setCosPortBorder(border, bID ?? 0);
  }
}

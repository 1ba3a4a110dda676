import type { Holds, Label, Sprite } from '#engine';
import { UITools } from '#src/game/orv/render/sysTools/utils/UITools';

const VIEWS = ['1st', '2nd', '3rd', '4th'];

type RankRow = Holds<{ readonly boxRank: Sprite; readonly labRank: Label }>;

/** Shows a place as one of the medals in "boxRank", so many there are, or else as words in "labRank". */
export function showPlace({ nodes }: RankRow, place: number, words = `${place}`, medals = 3): void {
  const { boxRank: box, labRank: label } = nodes;
  box.visible = place >= 1 && place <= medals;
  label.visible = !box.visible;
  label.text = words;
  if (box.visible) UITools.showViewSwitcherByName(box, VIEWS[place - 1]);
}

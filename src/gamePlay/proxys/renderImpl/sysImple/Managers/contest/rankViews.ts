import type { Sprite } from '#engine';
import { Label } from '#engine';
import { UITools } from '#src/game/orv/render/sysTools/utils/UITools';

const VIEWS = ['1st', '2nd', '3rd', '4th'];

/** Shows a place as one of the medals in "boxRank", so many there are, or else as words in "labRank". */
export function showPlace(row: Sprite, place: number, words = `${place}`, medals = 3): void {
  const box = row.getChildByName('boxRank')!;
  const label = row.getChildByName('labRank', Label)!;
  box.visible = place >= 1 && place <= medals;
  label.visible = !box.visible;
  label.text = words;
  if (box.visible) UITools.showViewSwitcherByName(box, VIEWS[place - 1]);
}

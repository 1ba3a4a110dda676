import type { Holds, Label, Picture, Sprite } from '#engine';
import { StrTools } from '#src/game/orv/render/sysTools/utils/StrTools';
import { Texts } from '#src/game/orv/render/sysTools/utils/Texts';
import { UITools } from '#src/game/orv/render/sysTools/utils/UITools';

const VIEWS = ['1st', '2nd', '3rd', '4th'];

/** The medal is a picture, or one of the views in a box. */
type Placed =
  | Holds<{ readonly imgRank: Picture; readonly labRank: Label }>
  | Holds<{ readonly boxRank: Sprite; readonly labRank: Label }>;

/** Medals of the first places. */
export const medalOf = (place: number): string => (place >= 1 && place <= 3 ? `ui/kit/rank-${place}.png` : '');

/** Shows a place of a ranking: the best by their medals, so many there are, all others in words. */
export function showPlace({ nodes }: Placed, place: number, words = wordsFor(place), medals = 3): void {
  const hasMedal = place >= 1 && place <= medals;
  nodes.labRank.text = hasMedal ? '' : words;
  if ('imgRank' in nodes) nodes.imgRank.skin = medalOf(place);
  else {
    nodes.boxRank.visible = hasMedal;
    if (hasMedal) UITools.showViewSwitcherByName(nodes.boxRank, VIEWS[place - 1]);
  }
}

const wordsFor = (place: number): string => (place >= 1 ? `${place}` : StrTools.getLocalText(Texts.UNRANKED));

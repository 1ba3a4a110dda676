/*
 * Draws one side of a stored battle: name, level, outcome, formation and line-up. Setting the data
 * hides the box for null and otherwise renders it; lineUpOf turns the stored fighters into the
 * fixed row of places that the card list shows.
 */
import type { Sprite } from '#engine';
import { Box } from '#engine';
import type { CardTpl } from '#game';
import { Card, CretType, StrTools, Texts, ViewSwitcher } from '#game';
import type { VideoPlayer } from './VideoEntry';
import type { Place } from './VideoHero';
import { placesOf } from './videoRules';

/** Behind the name. */
const GAP = 5;
const PLACES = 6;

/** One side of a stored battle: the player and the line-up. */
export class VideoPlayerBox extends Box<VideoPlayer> {
  override set dataSource(player: VideoPlayer | null) {
    super.dataSource = player;
    this.visible = player !== null;
    if (player) this._render(player);
  }

  private _render({ arena, fightscore, level, name, racerank, win, zhenfatype, ...player }: VideoPlayer): void {
    const labName = this.nodes.name;
    const labLev = this.nodes.lev;
    labName.text = StrTools.asWritten(name);
    labLev.text = StrTools.getLocalText(Texts.LEVEL, [level]);
    // The level follows the visible part of the name: at x 10 and a label width of 120, a name 80
    // wide puts it at 95, one 150 wide at 135.
    labLev.x = labName.x + Math.min(labName.textWidth, labName.width) + GAP;
    switchTo(this.nodes.boxState, win ? 'sheng' : 'bai');
    const cp = this.nodes.cp;
    if (cp) cp.text = StrTools.getCpStr(Number(fightscore));
    const rank = this.nodes.rank;
    // Views may lack this node, as they may lack `cp`.
    if (rank) {
      rank.text = racerank ? StrTools.getLocalText(Texts.PLACE, [racerank]) : StrTools.getLocalText(Texts.UNRANKED);
      rank.visible = arena;
    }
    switchTo(this.nodes.boxZhenfa, `${zhenfatype}`);
    this.nodes.card.array = lineUpOf(player);
  }
}

const switchTo = (box: Sprite | null, view: string): void => void box?.getComponent(ViewSwitcher)?.changeView(view);

/** Whoever fights, each at the place of the list that shows where they stood. */
function lineUpOf({ fightobjs, left }: Pick<VideoPlayer, 'fightobjs' | 'left'>): Place[] {
  // Starts with six empty places, so gaps in the line-up still get a cell.
  const places = Array.from({ length: PLACES }, (): Place => ({ card: null }));
  for (const { cardid, cardlev, fightpos, iscrystalslothero } of fightobjs) {
    const row = CretType.getTpl(cardid);
    // The same position maps to another place depending on the side. Fighters without a template
    // or a place are left out.
    const place = placesOf(left)[fightpos];
    if (!row || place === undefined) continue;
    const data = { cardid, cardonlyid: 1, lev: cardlev, iscrystalslothero: iscrystalslothero > 0 };
    places[place] = { card: new Card(data, row as CardTpl) };
  }
  return places;
}

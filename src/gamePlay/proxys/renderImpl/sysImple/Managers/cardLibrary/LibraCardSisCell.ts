/*
 * Works out what a deputy place wants and shows it in grey. The card's stars decide whether the
 * place is open, then the card's attribute row names either a hero, shown with icon and camp, or
 * just a camp.
 */
import { Box } from '#engine';
import type { Card } from '#game';
import { CardAttrTpl, CardTpl, OpenGridTpl, ViewSwitcher } from '#game';

interface DeputyPlace {
  readonly pos: 1 | 2;
  readonly data: Card;
}

/** Whom a place wants. */
const Wanted = { CAMP: 1, HERO: 2 } as const;

/** Who may serve the hero as a deputy. */
export class LibraCardSisCell extends Box<DeputyPlace> {
  override set dataSource(place: DeputyPlace) {
    super.dataSource = place;
    const { data: card, pos } = place;
    // Places count from 1 and the grid list from 0. A place without a grid row needs 0 stars.
    const isOpen = card.Star >= (OpenGridTpl.queryAllGrid(OpenGridTpl.TYPE.fukusho)[pos - 1]?.star ?? 0);
    const wanted = isOpen ? CardAttrTpl.queryByID(card.Sign)?.fujiang[pos - 1] : null;
    const hero = wanted?.type === Wanted.HERO ? CardTpl.queryFirstBySign(wanted.value) : null;
    const camp = wanted?.type === Wanted.CAMP ? wanted.value : hero?.camp;
    const icon = this.nodes.imgIcon;
    icon.visible = hero !== null;
    if (hero) icon.resID = `${hero.icon}.png`;
    const flag = this.nodes.boxCamp;
    // Camp 0 is a camp too, so only undefined hides the flag.
    flag.visible = camp !== undefined;
    flag.getComponent(ViewSwitcher)?.changeView(`${camp}`);
    icon.gray = flag.gray = true;
    this.nodes._imgS.visible = !isOpen;
  }
}

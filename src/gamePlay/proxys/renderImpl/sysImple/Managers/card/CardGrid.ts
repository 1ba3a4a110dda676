import { Box } from '#engine';
import type { AnyCard } from './cardBase/Card';
import { isInTeam } from './cardBase/heroLookups';
import { hasTip } from './cardBase/heroTips';
import * as stars from './heroStars';

/** A place without a hero. */
export interface NoHero {
  readonly isNone: true;
}

/** The cell of a hero. Scenes give it what they want to show: only "ctn" must be there. */
export class CardGrid<T = AnyCard | NoHero> extends Box<T> {
  static readonly getStarRes = stars.getStarRes;
  static readonly getStarNum = stars.getStarNum;
  static readonly getDescNum = stars.getDescNum;

  protected _card: AnyCard | null = null;

  override set dataSource(entry: T) {
    super.dataSource = entry;
    this.showCard(this.cardOf(entry));
  }

  /** The hero that an entry holds. */
  protected cardOf(entry: T): AnyCard | null {
    return entry && typeof entry === 'object' && !('isNone' in entry) ? (entry as unknown as AnyCard) : null;
  }

  protected showCard(card: AnyCard | null): void {
    this._card = card;
    const icon = this.nodes.ctn;
    // Lists tell of taps.
    icon.canOperate = false;
    icon.dataSource = card && { dwBaseId: 0, dwCount: 1, card };
    const name = this.nodes.labName;
    if (name) name.text = card?.Name ?? '';
    this.showMark('team', card !== null && isInTeam(card.OnlyID));
    this.showMark('lock', card?.locked ?? false);
    this.showMark('tip', card !== null && hasTip(card.OnlyID));
  }

  protected showMark(name: keyof CardGrid['nodes'], visible: boolean): void {
    const mark = this.nodes[name];
    if (mark) mark.visible = visible;
  }
}

import { Box, create } from '#engine';
import { FIRST_RISEN } from '#game';
import { StarRow } from '../grid/StarRow';

const OVERLAP = -0.1;

/** A star level: a row of stars, or the plate of an ascended one. */
export class CardStarList extends Box {
  /** Whether ascended levels show at all. */
  isShowRise = true;
  /** Stars of heroes, else those of things. */
  isCardStar = true;
  /** Anything but 0 has stars at every level. */
  iconType = 0;
  private _star = 0;
  private _row: StarRow | null = null;

  get Star(): number {
    return this._star;
  }
  set Star(star: number) {
    this._star = star;
    this.visible = star < FIRST_RISEN || this.isShowRise;
    this._draw();
  }

  private _draw(): void {
    const { height, iconType, isCardStar, _star: star } = this;
    const isRisen = iconType === 0 && star >= FIRST_RISEN;
    const plate = this.nodes.imgNameBox;
    if (plate) {
      plate.visible = isRisen;
      for (const name of plate.children) name.visible = name.name === `${star - FIRST_RISEN}`;
    }
    this._row ??= this.addChild(create(StarRow, { centerX: 0, centerY: 0 }));
    this._row.visible = !isRisen;
    if (isRisen) return;
    const look = { width: height, height, space: height * OVERLAP, room: this.width, isHero: isCardStar };
    this._row.render(star, look);
  }
}

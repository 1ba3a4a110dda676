import type { Sprite } from '#engine';
import { timer } from '#engine';
import { RDBinder } from '#game';
import type { zhujiemian1UI } from '#views';
import { buildings } from './cityBuildings';

/** Ms between looks. */
const OFTEN = 300;
/** Buttons of the bar below lead there, too, and call for the same. */
const IN_BAR = ['imgArena', 'imgRift'];

/** Arrows at both edges of the city, as long as something waits to be claimed in a building beyond. */
export class CityEdges {
  /** `go` scrolls to a building. */
  constructor(
    private readonly _ui: zhujiemian1UI,
    go: (building: Sprite) => void,
  ) {
    const { btnEast, btnWest } = _ui;
    // What was there may have been claimed since the last look.
    btnWest.on('click', this, () => this._beyond[0].slice(-1).forEach(go));
    btnEast.on('click', this, () => this._beyond[1].slice(0, 1).forEach(go));
    timer.loop(OFTEN, this, this._look);
  }

  private _look(): void {
    const { btnEast, btnWest } = this._ui;
    const [west, east] = this._beyond;
    btnWest.visible = west.length > 0;
    btnEast.visible = east.length > 0;
  }

  /** Buildings to the west and to the east whose red dot is out of sight, from west to east. */
  private get _beyond(): readonly [Sprite[], Sprite[]] {
    const { boxSysMap } = this._ui;
    const nodes = this._ui as unknown as Readonly<Record<string, Sprite>>;
    const lit = buildings
      .filter(({ dot, name }) => RDBinder.isRed(nodes[dot]) && nodes[dot].parent!.visible && !IN_BAR.includes(name))
      .map(({ dot, name }) => {
        const { height, width } = nodes[dot];
        return { building: nodes[name], x: nodes[dot].localToLocal(width / 2, height / 2, boxSysMap).x };
      })
      .sort((a, b) => a.x - b.x);
    const pick = (isBeyond: (x: number) => boolean): Sprite[] =>
      lit.flatMap(({ building, x }) => (isBeyond(x) ? building : []));
    return [pick((x) => x < 0), pick((x) => x > boxSysMap.width)];
  }
}

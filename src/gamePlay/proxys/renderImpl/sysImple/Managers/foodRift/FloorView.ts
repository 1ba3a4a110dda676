import type { Holds, Sprite } from '#engine';
import { Tween, timer } from '#engine';
import type { stFdlEvent } from '#netData';
import type { dreamland1UI } from '#views';
import { DISTRICTS, GUARDS } from './crawlRules';
import { EventGrid } from './EventGrid';
import type { Foe } from './Foe';
import { FRiftFoeGrid } from './FRiftFoeGrid';

type Court = 1 | 2 | 3 | 4;
type Place = 1 | 2 | 3 | 4 | 5;

/** Size of a guard's face within its frame. */
const GUARD_SIDE = 152;
/** The same of a boss. */
const BOSS_SIDE = 132;
/** Ms until things come along by themselves. */
const FIRST = 700;
/** Ms between one and the next. */
const NEXT = 250;
const RISE = 20;
const SWAY = 1000;

/** The courts of a floor with their guards, what those leave behind, and who rules the floor. */
export class FloorView {
  /** Guards and boss; they stay from floor to floor. */
  private readonly _portOfFoe: readonly FRiftFoeGrid[];
  private readonly _eventDic = new Map<string, EventGrid>();

  constructor(private readonly _ui: dreamland1UI) {
    const { btnBoss, btnSub1, btnSub2, btnSub3, btnSub4, imgBossDeco } = _ui;
    this._portOfFoe = [btnSub1, btnSub2, btnSub3, btnSub4, btnBoss].map((button, i) => {
      const side = i < GUARDS ? GUARD_SIDE : BOSS_SIDE;
      const face = new FRiftFoeGrid(side);
      face.x = (button.width - side) / 2;
      face.y = (button.height - side) / 2;
      button.addChildAt(face, 0);
      return face;
    });
    const { y } = imgBossDeco;
    const sink = (): void => void Tween.to(imgBossDeco, { y }, SWAY, { complete: rise });
    const rise = (): void => void Tween.to(imgBossDeco, { y: y - RISE }, SWAY, { complete: sink });
    rise();
  }

  render(foes: readonly Foe[], events: readonly stFdlEvent[]): void {
    const { _ui } = this;
    const cards = [_ui.boxCard1, _ui.boxCard2, _ui.boxCard3, _ui.boxCard4, _ui.boxCard5];
    for (const [i, foe] of foes.entries()) {
      const face = this._portOfFoe[i];
      if (!face) continue;
      face.borderRes = foe.borderRes;
      face.gray = foe.life <= 0;
      cards[i].dataSource = foe;
      if (i < GUARDS) this._openCourt(i + 1, foe.life <= 0);
    }
    this._strew(foes, events);
  }

  /** A place of a court; both count from 1 and 0, as messages have them. */
  getEventRoot(court: number, index: number): (Sprite & Holds<{ readonly slab: Sprite }>) | null {
    if (court < 1 || court > GUARDS || index < 0 || index >= DISTRICTS) return null;
    return this._ui[`boxDistrict${court as Court}_${(index + 1) as Place}`];
  }

  /** What lies in it shows once its guard is awake. */
  private _openCourt(court: number, isOpen: boolean): void {
    for (let index = 0; index < DISTRICTS; index++) this.getEventRoot(court, index)!.nodes.slab.visible = !isOpen;
  }

  private _strew(foes: readonly Foe[], events: readonly stFdlEvent[]): void {
    const keyOf = ({ monsterId, nIndex }: stFdlEvent): string => `${monsterId}_${nIndex}`;
    const keys = new Set(events.map(keyOf));
    for (const [key, grid] of this._eventDic) {
      if (keys.has(key)) continue;
      grid.destroy();
      this._eventDic.delete(key);
    }
    let wait = FIRST;
    for (const event of events) {
      const court = 1 + foes.findIndex(({ tpl }) => tpl.id === event.monsterId);
      const root = this.getEventRoot(court, event.nIndex);
      if (!root || this._eventDic.has(keyOf(event))) continue;
      const grid = new EventGrid(event.monsterId, event.nIndex, event);
      this._eventDic.set(keyOf(event), grid);
      root.addChild(grid);
      if (!grid.isAuto) continue;
      timer.once(wait, grid, grid.take);
      wait += NEXT;
    }
  }
}

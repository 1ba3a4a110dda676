import { timer } from '#engine';
import { SendMsgTools } from '#src/game/orv/render/sysTools/utils/SendMsgTools';
import { StrTools } from '#src/game/orv/render/sysTools/utils/StrTools';
import { shilianzhitaUI } from '#views';
import { ManagerBase } from '../../ManagerBase';
import type { Tower, TowerFloor } from './TowerFloor';
import type { TriesLeft } from './tryRules';

const BUYS = 1946; // 今日可购&0&次
const NO_BUYS = 1464; // 今日购买次数已用完
const SUMMIT = '已登顶，往上只有风了';
const LIGHT = '#EDEEF0';
const LACK = '#FF8080';
const SHOWN_AHEAD = 2;
const BELOW_TITLE = 64;

const skies = { pagoda: 'ui/modes/pagodaSky.webp', purgatory: 'ui/modes/purgatorySky.webp' } as const;

/** The goal that a climber sees at the tower's foot. */
export interface NextGoal {
  readonly floor: number;
  readonly canGet: boolean;
}

/** A tower to climb: all floors up to a few above the player, and below what is left to do today. */
export abstract class TowerScreen extends ManagerBase<shilianzhitaUI> implements Tower {
  abstract readonly look: Tower['look'];
  /** The floor that the list stands at. */
  private _shownTop = -1;

  constructor() {
    // Towers share the scene, each with a view of its own.
    super(shilianzhitaUI);
  }

  /** The highest floor cleared. */
  protected abstract get top(): number;
  protected abstract get floors(): readonly Omit<TowerFloor, 'com' | 'curFloor' | 'isHere' | 'tower'>[];
  protected abstract get sweeps(): TriesLeft;
  protected abstract get nextGoal(): NextGoal | null;
  abstract openFloor(floor: TowerFloor, ob?: boolean): void;
  abstract sweep(floor: TowerFloor): void;
  protected abstract buySweep(price: number): void;

  get maxFloor(): boolean {
    return this.top >= (this.floors.at(-1)?.index ?? 0);
  }

  /** A floor as its cell and the challenge panel take it. */
  floorAt(index: number): TowerFloor | null {
    const row = this.floors[index - 1];
    if (!row) return null;
    // Of a row's fields: they don't all belong to the object itself.
    const { first4Com, openDay, rwd4Com, teamNum, teams } = row;
    const isHere = index === Math.min(this.top + 1, this.floors.length);
    const state = { com: index <= this.top, curFloor: index === this.top + 1, isHere, tower: this };
    return { index, first4Com, openDay, rwd4Com, teamNum, teams, ...state };
  }

  protected override initPanel(): void {
    const { btnBuy, imgAdptBg, labTitle, listTower } = this._ui;
    imgAdptBg.skin = skies[this.look];
    labTitle.text = this.title;
    btnBuy.on('click', this, this._buy);
    // Another screen has room for more floors, or for fewer.
    listTower.on('resize', this, () => timer.callLater(this, this._showAnew));
  }

  protected abstract get title(): string;

  protected override afterOpen(): void {
    super.afterOpen();
    this._showAnew();
  }

  private _showAnew(): void {
    this._shownTop = -1;
    this.renderPanel();
  }

  /** Draws all anew. On opening and after a new floor, the list moves to the one that comes next. */
  protected renderPanel(): void {
    if (!this.uiLoader?.view) return;
    const { barGoal, boxGoal, labGoal, labGoalCount, listTower } = this._ui;
    const rows = Math.max(1, Math.ceil(listTower.height / listTower.cellHeight));
    const highest = Math.min(this.floors.length, this.top + (this.top < rows ? rows : SHOWN_AHEAD));
    // Nothing is above the last floor that could lie behind the title in its place.
    listTower.top = highest === this.floors.length ? BELOW_TITLE : 0;
    listTower.array = Array.from({ length: highest }, (_, i) => this.floorAt(highest - i)!);
    if (this._shownTop !== this.top) listTower.scrollBar.value = this.top < rows ? listTower.scrollBar.max : 0;
    this._shownTop = this.top;
    this._renderSweeps();
    const goal = this.nextGoal;
    const floor = goal?.floor ?? this.floors.length;
    boxGoal.visible = goal !== null || this.maxFloor;
    labGoal.text = !goal ? SUMMIT : goal.canGet ? '箱子开了，来取吧' : `再登${floor - this.top}层，开这只箱子`;
    labGoalCount.text = `${Math.min(this.top, floor)}/${floor}`;
    barGoal.value = Math.min(1, this.top / floor);
  }

  private _renderSweeps(): void {
    const { btnBuy, labLeftTime, labRestCnt } = this._ui;
    const { buys, free, left } = this.sweeps;
    labRestCnt.text = `${left}/${Math.max(free, left)}`;
    labRestCnt.color = left > 0 ? LIGHT : LACK;
    labLeftTime.text = StrTools.getLocalText(BUYS, [buys]);
    btnBuy.gray = buys <= 0;
  }

  private _buy(): void {
    const { buys, price } = this.sweeps;
    if (buys > 0) this.buySweep(price);
    else SendMsgTools.messageLocalText(NO_BUYS);
  }
}

import type { PointerInput, Sprite } from '#engine';
import { mainLoop, Timer, Tween } from '#engine';
import type { dianbingziUI } from '#views';
import type { Crowd } from './crowd';
import { BOSS_ROUNDS, EVENT_T, fightRound, pace, passGate, ROUNDS } from './crowd';
import { GuyRotteTip } from './GuyRotteTip';
import { GuysModelTpl } from './GuysModelTpl';
import type { GuysTpl, Option, RunEvent } from './GuysTpl';
import { BOSS, eventOf, Gate } from './GuysTpl';

/** Ms until it can be read. */
const IN_SIGHT = 2000;
/** Ms between two rounds of a fight. */
const ROUND_T = 500;
/** Where an event comes from. */
const TOP = -220;
/** Where it meets the leader. */
const MEETS = 760;
/** The length of a piece of road. */
const ROAD = 1164;
/** Gates come as far as the leader, who walks through. */
const GATE = 850;
/** Ms that the crowd takes to the middle of its lane. */
const ALIGN = 120;
/** Alpha of gates over other lanes. */
const DIM = 0.72;
/** The player's crowd can be this near the edges. */
const EDGE = 110;
const ALONE = 9999;
const END = 1000;

/** The run has a clock of its own: guides stop it. */
const runTimer = new Timer(true);
class RunTween extends Tween {
  protected static override get timer(): Timer {
    return runTimer;
  }
}

/** One run: gates and foes come down the road, one after the other. */
export class GuysGame {
  private static _paused = false;
  /** The boss has fallen; the end of the run is shown a moment later. */
  isWon = false;
  private readonly _player: Crowd;
  private readonly _events: readonly RunEvent[];
  private _model: number;
  private _next = 0;
  /** Of the road, in pixels. */
  private _way = 0;
  /** The one that steers; null while none does. */
  private _finger: number | null = null;
  /** Nobody changes lanes in a fight. */
  private _fights = false;
  private _tween: Tween | null = null;

  constructor(
    private readonly _ui: dianbingziUI,
    private readonly _tpl: GuysTpl,
    private readonly _over: (win: boolean) => void,
    /** Hears of the first gates, while they come down. */
    private _gatesCome: (() => void) | null = null,
  ) {
    this._player = { hp: _tpl.hp, atk: _tpl.atk };
    this._model = _tpl.model;
    this._events = _tpl.events.map(eventOf);
    _ui.boxOper.on('mousedown', this, (event) => {
      this._finger = event.finger;
      this._steer(event);
    });
    _ui.boxOper.on('mousemove', this, (event) => event.finger === this._finger && this._steer(event));
    for (const name of ['mouseup', 'mouseout'] as const)
      _ui.boxOper.on(name, this, ({ finger }) => {
        if (finger !== this._finger) return;
        this._finger = null;
        this._align();
      });
    _ui.boxModel.x = this._middleOf(Math.floor(_tpl.lineNum / 2));
    _ui.labHint.visible = true;
    _ui.boxOpt.visible = _ui.boxMons.visible = false;
    mainLoop.on('frame', GuysGame, GuysGame._rest);
    this._show();
    this.nextEvent();
  }

  static set paused(paused: boolean) {
    GuysGame._paused = paused;
    GuysGame._rest();
  }
  /** Also while nobody looks. */
  private static _rest(): void {
    const scale = GuysGame._paused || mainLoop.hidden ? 0 : 1;
    if (runTimer.scale !== scale) runTimer.scale = scale;
  }

  /** Nothing comes down any more. */
  stop(): void {
    mainLoop.off('frame', GuysGame);
    this._ui.boxOper.off('mousedown', this);
    this._ui.boxOper.off('mousemove', this);
    this._ui.boxOper.off('mouseup', this);
    this._ui.boxOper.off('mouseout', this);
    this._tween?.clear();
    RunTween.clearAll(this._ui.boxMons);
    RunTween.clearAll(this._ui.boxModel);
    runTimer.clearAll(this);
  }

  nextEvent(): void {
    const event = this._events[this._next++];
    if (!event) this._over(true);
    else if (event.kind === 'opt') this.eventOpt(event.opts);
    else if (event.kind === 'mon') this.eventFight(event);
    else GuyRotteTip.getMe().open({ rottes: event.rottes, chosen: (option) => this._pass(option) });
  }

  private get _pos(): number {
    const { boxContent, boxModel } = this._ui;
    return Math.min(this._tpl.lineNum - 1, Math.floor((boxModel.x / boxContent.width) * this._tpl.lineNum));
  }

  private _middleOf(lane: number): number {
    return (this._ui.boxContent.width / this._tpl.lineNum) * (lane + 0.5);
  }

  private _align(): void {
    if (!this._fights) RunTween.to(this._ui.boxModel, { x: this._middleOf(this._pos) }, ALIGN);
  }

  /** Gates: the one over the player's lane counts, and shines. */
  eventOpt(opts: readonly Option[]): void {
    const { boxOpt, list } = this._ui;
    list.array = opts;
    const width = list.width / opts.length;
    for (const [i, cell] of list.cells.entries()) cell.x = width * (i + 0.5) - cell.width / 2;
    const shine = (): void => {
      for (const [i, cell] of list.cells.entries()) cell.alpha = i === this._pos ? 1 : DIM;
    };
    this._bring(boxOpt, GATE, () => this._pass(opts[this._pos]), shine);
    if (this._gatesCome) runTimer.once(IN_SIGHT, this, this._gatesCome);
    this._gatesCome = null;
  }

  eventFight({ atk, hp, model, monType }: Extract<RunEvent, { kind: 'mon' }>): void {
    const { boxMons, boxModel } = this._ui;
    const isBoss = monType === BOSS;
    const modelNum = isBoss ? ALONE : this._tpl.modelNum;
    const enemy = { hp, atk };
    const show = (): void => {
      boxMons.dataSource = { hp: enemy.hp, model, modelNum, ...(isBoss && { name: this._tpl.bossName, max: hp }) };
    };
    boxMons.scaleX = boxMons.scaleY = isBoss ? 1.6 : 1;
    boxMons.x = this._ui.boxContent.width / 2;
    show();
    this._bring(boxMons, MEETS, () => {
      this._fights = true;
      RunTween.clearAll(boxModel);
      const complete = (): void => {
        const blows = pace(this._player, enemy, isBoss ? BOSS_ROUNDS : ROUNDS);
        runTimer.loop(ROUND_T, this, this._round, [enemy, blows, show, isBoss]);
      };
      // A boss stands in the middle and waits; all others run to wherever the player is.
      const far = Math.abs(boxModel.x - boxMons.x);
      if (isBoss) RunTween.to(boxModel, { x: boxMons.x }, 4 * far + 100, { complete });
      else RunTween.to(boxMons, { x: boxModel.x }, 200, { complete });
    });
  }

  private _round(enemy: Crowd, blows: number, show: () => void, isBoss: boolean): void {
    const { boxModel, boxMons } = this._ui;
    fightRound(this._player, enemy, blows);
    boxModel.attack();
    boxMons.attack();
    boxMons.beaten();
    show();
    this._show();
    if (this._player.hp > 0 && enemy.hp > 0) return;
    runTimer.clear(this, this._round);
    if (this._player.hp <= 0) {
      this._over(false);
      return;
    }
    boxMons.visible = false;
    this._fights = false;
    this.isWon = isBoss;
    if (isBoss) runTimer.once(END, this, this._win);
    else this.nextEvent();
  }

  private _win(): void {
    this._over(true);
  }

  private _pass(option: Option): void {
    this._ui.labHint.visible = false;
    passGate(this._player, option, (change) => GuysModelTpl.find(change)?.atkAdd ?? 0);
    if (option.type === Gate.CHANGE) this._model = GuysModelTpl.find(option.value)?.model ?? this._model;
    else this._ui.boxModel.addHp();
    this._show();
    this.nextEvent();
  }

  private _show(): void {
    const { hp } = this._player;
    this._ui.boxModel.dataSource = { hp, model: this._model, modelNum: this._tpl.modelNum };
    this._ui.labAtk.text = `攻击 ${this._player.atk}`;
  }

  /** The road runs on while it comes. */
  private _bring(node: Sprite, to: number, met: () => void, moved = (): void => {}): void {
    const begin = this._way;
    const way = { share: 0 };
    node.visible = true;
    node.y = TOP;
    const update = (): void => {
      node.y = TOP + (to - TOP) * way.share;
      this._way = begin + (to - TOP) * way.share;
      moved();
      this._ui.boxBg.y = (this._way % ROAD) - ROAD;
    };
    const complete = (): void => {
      if (node === this._ui.boxOpt) node.visible = false;
      met();
    };
    this._tween = RunTween.to(way, { share: 1 }, EVENT_T, { update, complete });
  }

  private _steer({ stageX, stageY }: PointerInput): void {
    if (this._fights) return;
    const { boxContent, boxModel, labHint } = this._ui;
    labHint.visible = false;
    RunTween.clearAll(boxModel);
    const { x } = boxContent.globalToLocal(stageX, stageY);
    boxModel.x = Math.min(boxContent.width - EDGE, Math.max(EDGE, x));
  }
}

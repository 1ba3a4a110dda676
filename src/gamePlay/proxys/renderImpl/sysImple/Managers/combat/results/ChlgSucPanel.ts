/*
 * Takes a won battle from showInfo to the closing of the panel. showInfo stores the figures and
 * opens it; afterOpen then fills it, starts the countdown and plans the entrance, and the entrance
 * has to come after renderPanel because it reads which parts are visible. The steps of the
 * entrance share one Entrance, so a click can bring them all at once and closing can drop them.
 * Whatever closes the panel must have settled _back2Sys first, as afterClose hands it to the field
 * of the battle. Subclasses vary this by overriding single steps.
 */
import type { PointerInput, Sprite } from '#engine';
import { StrTools } from '#src/game/orv/render/sysTools/utils/StrTools';
import { Texts } from '#src/game/orv/render/sysTools/utils/Texts';
import { TimerCountMode } from '#src/game/orv/render/sysTools/utils/timer/TimerCountMode';
import { TimerServer } from '#src/game/orv/render/sysTools/utils/timer/TimerServer';
import { TplTable } from '#src/game/resource/pattern/resource/templates/TplTable';
import type { SkEffect } from '#src/gamePlay/proxys/avatarImpl/animation/SkEffect';
import { ResGetTools } from '#src/gamePlay/proxys/avatarImpl/ResGetTools';
import { MyLogicData } from '#src/gamePlay/proxys/logicImpl/MyLogicData';
import { InsTpl } from '#src/gamePlay/proxys/logicImpl/types/tpl/InsTpl';
import { SysRef } from '#src/gamePlay/proxys/renderImpl/sysImple/SysRef';
import { UIStage } from '#src/gamePlay/proxys/renderImpl/sysImple/UIStage';
import { jiesuan2UI } from '#views';
import { AutoHuntingTpl } from '../../autoHunting/AutoHuntingTpl';
import type { Gain } from '../../item/ItemGetBox';
import { standInMiddle } from '../../item/standInMiddle';
import { MapActType } from '../../Others/MapActType';
import { EventSoundRes } from '../../sound/EventSoundRes';
import { CombatStatisticsPanel } from '../statistics/CombatStatisticsPanel';
import { BattlePanel } from './BattlePanel';
import { Entrance } from './Entrance';
import { ExpBar } from './ExpBar';
import { turnBurst } from './turnBurst';

/** What comes on top of the reward, with a head. */
interface Award {
  readonly label: string;
  readonly items: readonly Gain[];
}

const EFFECT = '1012';
const PUSH = 60;
const CLOSES_AFTER = 10_000;
const GOES_ON = 2522; // [s]秒后继续
const GAP = 15;
const COLUMNS = 5;
/** From the lower edge of the panel. */
const REWARD_PLACE = 173;

/** A victory that leads on: level and experience, what it brought, and the next battle. */
export class ChlgSucPanel extends BattlePanel<jiesuan2UI> {
  protected readonly _timer = new TimerServer(TimerCountMode.COUNT_DOWN, true, '');
  protected _lastLev = 0;
  protected _lastExp = 0;
  protected _addExp = 0;
  protected _items: readonly Gain[] = [];
  protected _insID = -1;
  protected _mapActType: number = MapActType.CHAPTER;
  /** The panel of the mode comes back when this one closes; else the player stays for the next battle. */
  protected _back2Sys = true;
  /** The stage from which it goes on by itself. */
  protected _practiceFloor = 0;
  protected _skEff: SkEffect | null = null;
  private readonly _entrance = new Entrance();
  private _expBar: ExpBar | null = null;

  constructor() {
    super(jiesuan2UI);
    UIStage.getMe().registerChlgRetPanel(this);
    this._timer.timerListener = (ms, text) => this.cd4Close(ms, text);
  }

  /** Level and experience are those from before the battle. */
  showInfo(
    lastLev: number,
    lastExp: number,
    addExp: number,
    items: readonly Gain[],
    insID: number,
    mapActType: number = MapActType.CHAPTER,
  ): void {
    this._lastLev = lastLev;
    this._lastExp = lastExp;
    this._addExp = addExp;
    // Kept by reference: renderPanel later sets aniPlay on these same objects.
    this._items = items;
    this._insID = insID;
    this._mapActType = mapActType;
    this.openMe();
  }

  /** The player may fight on. */
  protected get btnConfirmVisible(): boolean {
    // Without a row for the stage no further fight is offered; a level equal to bossChlgLev is
    // already enough.
    const next = AutoHuntingTpl.queryByID(SysRef.autoHuntingManager.stageID);
    return next !== null && MyLogicData.getLevel() >= next.bossChlgLev;
  }

  /**
   * A subclass that shows awardBox must return its label and items here; with null,
   * pushAwardItemToList does nothing.
   */
  protected get awardInfo(): Award | null {
    return null;
  }

  protected override initPanel(): void {
    const { _ui } = this;
    UIStage.getMe().setFree(this);
    this._expBar = new ExpBar(_ui);
    _ui.on('click', this._entrance, this._entrance.hurry);
  }

  protected override afterOpen(): void {
    const { _ui } = this;
    UIStage.getMe().closeOtherChlgRetPanel(this);
    SysRef.soundCtrl.playEffectSound(EventSoundRes.SUCCESS, true);
    // _rest sets this to null on closing, so the next opening plays a new effect, while one that
    // is still there is not doubled.
    this._skEff ??= ResGetTools.playSkEffect(_ui.imgEff, EFFECT, 'texiao', true);
    turnBurst(_ui.imgBurst);
    _ui.boxField.dataSource = SysRef.combatChlgManager.getFieldByType(this._mapActType)?.lastChlgInfo ?? null;
    this.renderPanel();
    // The count starts before the entrance, so part of the ten seconds passes before the label can
    // be read: with hunt info shown and no award, it begins to fade in at 2000 ms.
    this.setTimer();
    this.showTween();
    this.onceClosed(() => this._rest());
  }

  protected override afterClose(): void {
    SysRef.combatChlgManager.getFieldByType(this._mapActType)?.checkCloseFieldRelative(this._back2Sys);
  }

  /** Starts the countdown to the end. */
  protected setTimer(): void {
    this._timer.startCount(CLOSES_AFTER);
  }

  protected renderPanel(): void {
    const { _insID, _items, _ui } = this;
    const row = _insID > 0 ? TplTable.getTbl(InsTpl).getTplInfo(_insID) : null;
    const count = _items.length;
    _ui.labMapType.text = row?.typeName ?? '';
    for (const item of _items) item.aniPlay = true;
    // Spreads the items evenly instead of filling the first row: 6 items give 2 rows and 3
    // columns, 7 give 2 rows and 4 columns. Without items both stay at 1, so nothing is divided by
    // zero.
    const rows = Math.max(1, Math.ceil(count / COLUMNS));
    const columns = Math.max(1, Math.ceil(count / rows));
    _ui.listItems.spaceX = columns === COLUMNS ? 0 : GAP;
    standInMiddle(_ui.listItems, count, columns);
    const secondRow = rows > 1 ? _ui.listItems.cellHeight : 0;
    // Adds to the height from the layout, not to the current one, which would grow with every
    // opening. Three rows or more get no further height.
    for (const box of [_ui.boxResult, _ui.boxHuntInfo]) box.height = Number(box.ui.height) + secondRow;
    _ui.boxMapType.visible = true;
    _ui.awardBox.visible = false;
    _ui.boxHuntInfo.bottom = REWARD_PLACE;
    this._expBar?.show(this._lastLev, this._lastExp);
  }

  protected showTween(): void {
    const { _entrance, _ui } = this;
    const { awardBox, boxHuntInfo, boxMapType, btnBack, btnClose, btnConfirm, btnStatistics, labCloseCD } = _ui;
    // Moves later parts back by what comes before them: with hunt info t is 800 and the buttons
    // start at 1800 ms; an award box adds 300 and moves them to 2100.
    let t = 0;
    // Steps left over from before would push their items into the list that is emptied next.
    this.removeTween();
    _ui.listItems.array = [];
    if (boxHuntInfo.visible) {
      this.displayTween(_ui.rwdTitle, 200, 800, () => this.pushItemToList());
      _entrance.later(800, () => this._expBar?.gain(this._addExp));
      t = 800;
    }
    if (boxMapType.visible) this.displayTween(boxMapType, 200, t + 800);
    if (awardBox.visible) {
      t += 300;
      this.displayTween(awardBox, 200, t + 600, () => this.pushAwardItemToList());
    }
    for (const button of [btnConfirm, btnClose, btnBack]) if (button.visible) this.displayTween(button, 200, t + 1000);
    if (labCloseCD.visible) this.displayTween(labCloseCD, 200, t + 1200);
    this.displayTween(btnStatistics, 200, t + 1200);
  }

  /** After `delay` ms the node is there within `time`. */
  protected displayTween(node: Sprite, time: number, delay: number, then?: () => void): void {
    this._entrance.fadeIn(node, delay, then, time);
  }

  protected removeTween(): void {
    this._entrance.clear();
  }

  protected pushItemToList(): void {
    this._push(this._ui.listItems, this._items);
  }

  protected pushAwardItemToList(): void {
    const { awardInfo } = this;
    if (!awardInfo) return;
    this._ui.awardLabel.text = awardInfo.label;
    this._push(this._ui.awardList, awardInfo.items);
  }

  protected override mouse_click({ target }: PointerInput): void {
    const { btnBack, btnClose, btnConfirm, btnStatistics } = this._ui;
    if (target === btnStatistics) {
      const record = SysRef.combatChlgManager.getFieldByType(this._mapActType)?.lastChlgInfo;
      // Without a record there is nothing to show, and the countdown goes on.
      if (!record) return;
      // Who reads them decides when to go on.
      this._timer.stopCount();
      this._ui.labCloseCD.text = '';
      CombatStatisticsPanel.getMe().showStatistics(record);
    }
    if (target !== btnConfirm && target !== btnClose && target !== btnBack) return;
    // Must be set before closeMe, as afterClose reads it; of the three buttons only btnConfirm
    // makes it false.
    this._back2Sys = target !== btnConfirm;
    this.closeMe();
  }

  protected cd4Close(t: number, _tStr: string): void {
    const { labCloseCD } = this._ui;
    // The limit itself counts: with _practiceFloor at 30, stage 30 goes on and stage 29 does not.
    const goesOn = this._practiceFloor <= SysRef.huntHeadManager._stageID;
    labCloseCD.text = TimerServer.formatSeconds(StrTools.getLocalText(goesOn ? GOES_ON : Texts.CLOSES_IN), t);
    labCloseCD.centerX = goesOn ? 180 : 0;
    if (t > 0) return;
    if (goesOn) this._back2Sys = false;
    this.closeMe();
  }

  /** Also for panels that leave the battle in their own way. */
  private _rest(): void {
    // A step that fired after closing would still change the lists and the bar.
    this._entrance.clear();
    this._timer.stopCount();
    this._skEff?.dispose();
    this._skEff = null;
  }

  /** One after another. */
  private _push(list: jiesuan2UI['listItems'], items: readonly Gain[]): void {
    // Delays count from this call: 4 items come after 0, 60, 120 and 180 ms. A hurried entrance
    // keeps their order, because a Set is walked in the order of insertion.
    items.forEach((item, i) => {
      this._entrance.later(PUSH * i, () => {
        list.array = [...list.array, item];
        list.scrollTo(i);
      });
    });
  }
}

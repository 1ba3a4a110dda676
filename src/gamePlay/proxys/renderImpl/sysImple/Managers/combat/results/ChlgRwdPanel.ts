import type { PointerInput, Sprite } from '#engine';
import { timer } from '#engine';
import { StrTools } from '#src/game/orv/render/sysTools/utils/StrTools';
import { Texts } from '#src/game/orv/render/sysTools/utils/Texts';
import { TimerCountMode } from '#src/game/orv/render/sysTools/utils/timer/TimerCountMode';
import { TimerServer } from '#src/game/orv/render/sysTools/utils/timer/TimerServer';
import { GamePlayTpl } from '#src/game/resource/pattern/resource/templates/GamePlayTpl';
import { TplTable } from '#src/game/resource/pattern/resource/templates/TplTable';
import type { SkEffect } from '#src/gamePlay/proxys/avatarImpl/animation/SkEffect';
import { ResGetTools } from '#src/gamePlay/proxys/avatarImpl/ResGetTools';
import { InsTpl } from '#src/gamePlay/proxys/logicImpl/types/tpl/InsTpl';
import { OldView } from '#src/gamePlay/proxys/renderImpl/sysImple/OldView';
import { SysRef } from '#src/gamePlay/proxys/renderImpl/sysImple/SysRef';
import { UIStage } from '#src/gamePlay/proxys/renderImpl/sysImple/UIStage';
import { jiesuan3UI } from '#views';
import type { Gain } from '../../item/ItemGetBox';
import { standInMiddle } from '../../item/standInMiddle';
import { MapActType } from '../../Others/MapActType';
import { EventSoundRes } from '../../sound/EventSoundRes';
import { TipsBase } from '../../tips/TipsBase';
import type { CombatFieldBase } from '../field/CombatFieldBase';
import { CombatStatisticsPanel } from '../statistics/CombatStatisticsPanel';
import { Entrance } from './Entrance';
import { turnBurst } from './turnBurst';

/** What a battle has brought. */
interface BattleGain {
  readonly rwds: Gain[];
  /** Shown only when asked for. */
  readonly tipStr?: string;
}

const EFFECT = '1012';
const EFFECT_DELAY = 300;
const PUSH = 50;
const CLOSES_AFTER = 5000;
/** Until the countdown shows. */
const ENTRANCE = 1800;
/** Ms that the next battle may take to come. */
const NEXT_FLOOR = 3000;
/** The floor from which towers go on by themselves. */
const PRACTICE_FLOOR = 355; // 从试炼塔第几层起自动挑战下一层
const BACK = 1760; // 返回
const BACK_FROM_TOWER = 1761; // 返回
const NEXT = 1762; // 下一关
const PLACE = 1759; // &0&
const DAMAGE = 770; // 总伤害：
const OTHER_HALF = 241; // 天柱挑战
const GOES_ON = 2522; // [s]秒后继续
const COLUMNS = 4;
/** Height of the list with one row of things. */
const ROW = 146;
/** Height with two. */
const ROWS = 253;

/** The next floor didn't follow: it may wait for another day or line-up. */
function goHome(this: CombatFieldBase): void {
  if (!this.combating && !this.endOpenPanel?.isOpen) this.endOpenPanel?.openMe();
}

/** The victory of most modes: what it brought, and the way back or on to the next floor. */
export class ChlgRwdPanel extends TipsBase<jiesuan3UI, BattleGain | null> {
  protected _mapActType = 0;
  protected _showText = false;
  /** The battle's row; -1 is none. */
  protected _insID = -1;
  protected _chlgNext = false;
  protected _practiceFloor = 0;
  protected _skEff: SkEffect | null = null;
  protected readonly _timer = new TimerServer(TimerCountMode.COUNT_DOWN, true, '');
  /** What is still to come into the list. */
  private _items: Gain[] = [];
  private _sureFun: (() => void) | null = null;
  private _backFun: (() => void) | null = null;
  private readonly _entrance = new Entrance();

  constructor() {
    super(jiesuan3UI);
    UIStage.getMe().registerChlgRetPanel(this);
    this._timer.timerListener = (ms, text) => this.cd4Close(ms, text);
  }

  /** `sureFun` runs when it closes, `backFun` when the player goes on. */
  showPanel(
    info: BattleGain,
    mapActType: number,
    showText = false,
    insID = -1,
    sureFun: (() => void) | null = null,
    backFun: (() => void) | null = null,
  ): void {
    this.closeMe();
    this._info = info;
    this._mapActType = mapActType;
    this._showText = showText;
    this._insID = insID;
    this._sureFun = sureFun;
    this._backFun = backFun;
    this.openMe();
  }

  protected override initPanel(): void {
    super.initPanel();
    const { _ui } = this;
    this._practiceFloor = GamePlayTpl.queryValueByID(PRACTICE_FLOOR);
    _ui.btnAgain.visible = false;
    _ui.on('click', this._entrance, this._entrance.hurry);
  }

  protected override afterOpen(): void {
    const { _ui } = this;
    _ui.listRwd.array = [];
    this._skEff?.dispose();
    this._skEff = null;
    for (const node of [_ui.btnDone, _ui.btnNext, _ui.labTime, _ui.imgDec, _ui.htmlInsName]) node.visible = false;
    timer.once(EFFECT_DELAY, this, this.showEff);
    this.renderPanel();
  }

  protected override afterClose(): void {
    super.afterClose();
    timer.clear(this, this.showEff);
    this._entrance.clear();
    this._timer.stopCount();
    const { _field: field } = this;
    if (field) {
      const { isOpen } = field;
      if (this._chlgNext) {
        field.open2Combat = isOpen;
        // The next floor follows at once: nobody sees the city between.
        if (isOpen) {
          OldView.getMe().keep(NEXT_FLOOR);
          timer.once(NEXT_FLOOR, field, goHome);
        }
      }
      field.checkCloseFieldRelative(!this._chlgNext && isOpen);
    }
    this._showText = false;
    this._mapActType = 0;
    const sure = this._sureFun;
    this._sureFun = this._backFun = null;
    sure?.();
  }

  protected showEff(): void {
    this._skEff = ResGetTools.playSkEffect(this._ui.imgEff, EFFECT, 'texiao', true);
    this._celebrate();
  }

  protected renderInfo(): void {}

  /** For panels that say more. */
  protected renderDesc(): void {}

  protected renderPanel(): void {
    if (!this.isOpen) return;
    const { _field: field, _info, _showText, _ui } = this;
    const row = this._insID > 0 ? TplTable.getTbl(InsTpl).getTplInfo(this._insID) : null;
    const rewards = _info?.rwds ?? [];
    for (const gain of rewards) gain.aniPlay = true;
    this._items = rewards;
    _ui.rwdTitle.text = rewards.length ? `${_ui.rwdTitle.ui.text}` : '';
    const rows = Math.max(1, Math.ceil(rewards.length / COLUMNS));
    // As many in each row as in the next.
    standInMiddle(_ui.listRwd, rewards.length, Math.max(1, Math.ceil(rewards.length / rows)));
    _ui.listRwd.height = rows > 1 ? ROWS : ROW;
    _ui.boxResult.height = Number(_ui.boxResult.ui.height) - ROW + _ui.listRwd.height;
    _ui.htmlInsName.innerHTML = this._placeName(row);
    _ui.imgDec.visible = _ui.htmlInsName.visible = true;
    this._renderButtons();
    _ui.labRelic.innerHTML = _showText ? StrTools.formatHTML(_info?.tipStr ?? '', '#EDEEF0', 22) : '';
    _ui.btnStatistics.visible = row?.mapActType !== MapActType.GEM_RIFT;
    // Bosses of many players pay those, too, who fall before them.
    const isWon = field?.lastChlgInfo?.win !== false;
    _ui.labTitle.text = isWon ? '大获全胜' : '力战而归';
    _ui.boxField.visible = isWon;
    if (isWon) _ui.boxField.dataSource = field?.lastChlgInfo ?? null;
    const damage = (row && field?.damageTold) ?? null;
    _ui.imgTotalDmg.visible = damage !== null;
    _ui.labTotalDmg.text = `${StrTools.getLocalText(DAMAGE)}${StrTools.getCurrencyStr(damage ?? 0)}`;
    this.renderDesc();
    this._celebrate();
    turnBurst(_ui.imgBurst);
    // Where the next battle follows, players see all five seconds.
    const unseen = field?.tower ? ENTRANCE + PUSH * rewards.length : 0;
    this._timer.startCount(CLOSES_AFTER + unseen);
    this._chlgNext = false;
    this.showTween();
  }

  /** All parts come one after another. */
  protected showTween(): void {
    const { _entrance, _ui } = this;
    const wait = PUSH * this._items.length;
    _entrance.clear();
    if (_ui.imgTotalDmg.visible) this.displayTween(_ui.imgTotalDmg, 900);
    this.displayTween(_ui.rwdTitle, 900, () => this.pushItemToList());
    this.displayTween(_ui.boxMapType, 1200 + wait);
    for (const button of [_ui.btnDone, _ui.btnNext]) if (button.visible) this.displayTween(button, 1600 + wait);
    if (_ui.btnStatistics.visible) this.displayTween(_ui.btnStatistics, ENTRANCE + wait);
    if (_ui.labTime.visible) this.displayTween(_ui.labTime, ENTRANCE + wait);
  }

  protected displayTween(node: Sprite, delay: number, then?: () => void): void {
    this._entrance.fadeIn(node, delay, then);
  }

  protected pushItemToList(): void {
    const { listRwd } = this._ui;
    const next = this._items.shift();
    if (!next) return;
    listRwd.array = [...listRwd.array, next];
    listRwd.scrollTo(listRwd.array.length - 1);
    if (this._items.length) this._entrance.later(PUSH, () => this.pushItemToList());
  }

  protected override mouse_click({ target }: PointerInput): void {
    const { _backFun: back, _field: field, _mapActType: type, _ui } = this;
    if (target === _ui.btnStatistics) {
      // Who reads them decides when to go on.
      this._timer.stopCount();
      _ui.labTime.visible = false;
      this.checkMapType();
    }
    if (target === _ui.btnDone) {
      this._chlgNext = false;
      this.closeMe();
    }
    if (target === _ui.btnNext) {
      this._chlgNext = !!field?.tower;
      this.closeMe();
      // Who asks for the next battle in the city comes back to see it.
      if (field) field.open2Combat = true;
      this.nextStageHandle(type);
      back?.();
    }
  }

  /** Shows who has done how much. */
  protected checkMapType(): void {
    const { _field: field } = this;
    const panel = CombatStatisticsPanel.getMe();
    const record = field?.lastChlgInfo;
    const other = field?.otherHalf?.lastChlgInfo;
    if (field?.otherHalf) panel.showStaticGod([record ?? [], other ?? []].flat());
    else if (record) panel.showStatistics(record);
  }

  /** Asks a tower for its next floor. */
  protected nextStageHandle(mapActType: number): void {
    SysRef.combatChlgManager.getFieldByType(mapActType)?.tower?.goOn();
  }

  protected cd4Close(rest: number, _text: string): void {
    const { _field: field, _mapActType: type, _ui } = this;
    const hasNext = _ui.btnNext.visible;
    const tower = field?.tower;
    // Who has gone home meanwhile climbs on when they want to.
    const climbs = hasNext && !!field?.isOpen && !!tower && tower.floor >= this._practiceFloor;
    const format = StrTools.getLocalText(climbs ? GOES_ON : Texts.CLOSES_IN);
    _ui.labTime.text = TimerServer.formatSeconds(format, rest);
    _ui.labTime.centerX = hasNext ? 180 : 0;
    _ui.labTime.visible = true;
    if (rest > 0) return;
    if (climbs) {
      this._chlgNext = true;
      this.nextStageHandle(type);
    }
    this.closeMe();
  }

  /** Where the battle was fought. */
  private get _field(): CombatFieldBase | null {
    return SysRef.combatChlgManager.getFieldByType(this._mapActType);
  }

  private _celebrate(): void {
    UIStage.getMe().closeOtherChlgRetPanel(this);
    // Its second run joins the first as a canon.
    SysRef.soundCtrl.playEffectSound(EventSoundRes.SUCCESS);
  }

  private _placeName(row: InsTpl | null): string {
    if (this._field?.otherHalf) return StrTools.formatHTML(StrTools.getLocalText(OTHER_HALF), '#edeef0', 22);
    if (!row || this._showText) return '';
    return StrTools.formatHTML(StrTools.getLocalText(PLACE, [row.typeName]), '#B8B9BA', 22);
  }

  private _renderButtons(): void {
    const { _field: field } = this;
    const { btnDone, btnNext } = this._ui;
    const isHalf = !!field?.otherHalf;
    const hasNext = isHalf || field?.tower?.isAtTop === false;
    btnNext.label = StrTools.getLocalText(isHalf ? Texts.CONFIRM : NEXT);
    btnDone.label = StrTools.getLocalText(isHalf ? BACK : hasNext ? BACK_FROM_TOWER : Texts.CONFIRM);
    btnDone.centerX = hasNext ? Number(btnDone.ui.centerX) : 0;
    btnDone.visible = true;
    btnNext.visible = hasNext;
  }
}

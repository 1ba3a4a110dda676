import type { Picture, PointerInput, Sprite } from '#engine';
import { ColorFilter, Ease, onReset, Rectangle, Tween, timer } from '#engine';
import {
  GameAction,
  GamePlayTpl,
  ManagerBase,
  ModelBox,
  MyLogicData,
  modelOf,
  neighboursOf,
  RDBinder,
  RDType,
  reach,
  SendMsgTools,
  SexType,
  SysRef,
  Texts,
  UIStage,
} from '#game';
import { GameArgs } from '#src/kelto/tools/GameArgs';
import { kuafuzhucheng0UI } from '#views';

const LADDER = 87;
/** The map's own guide. */
const GUIDE = 3029;
/** The guide that comes first. */
const GUIDE_BEFORE = 3028;
const WILL_BEGIN = 779; // 武神坛赛季开始后多少秒显示预告
const WILL_END = 526; // 武神坛赛季开始后多少秒选拔阶段结束
/** The first stage in which the tournament is fought. */
const DOING = 3;
/** The stage after the last fights. */
const OVER = 12;
const MUSIC = 'BG_wushentan.mp3';
/** Ms after which it looks again how the tournament stands. */
const LOOKS_AGAIN = 20_000;
/** Ms of the bars' way. */
const FOLDS = 300;
/** Ms of the map's way. */
const GROWS = 600;
/** Ms until the map shows a building. */
const SCROLLS = 1000;
const FOLD_X = 350;
const FOLD_Y = 119;
const FOLDED = 45;
/** Longer presses pull the map. */
const TAP = 200;
/** Below each picture, for its sign. */
const SIGN = 40;
const LAYERS = [1, 2, 3, 4, 5] as const;

type Ways = 'mailManager' | 'friendManager' | 'rankentranManager' | 'dailyTaskManager' | 'videoManager';
const neighbours = neighboursOf<
  { readonly [K in Ways]?: ManagerBase } & {
    readonly shopManager?: ManagerBase & { openByType(type: number, shelf: number): void };
    readonly wbInfoManager?: { readonly period: number };
  }
>();
/** Buttons of the bars, and what they open. */
const ways: Readonly<Record<string, Ways>> = {
  btnMail: 'mailManager',
  btnFriend: 'friendManager',
  btnRank: 'rankentranManager',
  btnDailyTask: 'dailyTaskManager',
  btnVideo: 'videoManager',
} satisfies Partial<Record<keyof kuafuzhucheng0UI, Ways>>;
/** The ladder's shelf in the shop. */
const SHELF = [1, 8] as const;

interface Building {
  readonly img: Picture;
  readonly gameActionID: number;
}

/** The way to the war god's altar: a wide place to pull along, with a building for each of its features. */
export class WgEntranManager extends ManagerBase<kuafuzhucheng0UI> {
  static readonly WALK_TIME = 28_000;
  /** Switches the map's guide on. */
  static canGuide = false;
  private _shinyArr: readonly Building[] = [];
  private _boxTips: readonly Sprite[] = [];
  /** Where the map and its layers began. */
  private _orix: readonly number[] = [];
  private _offSetScale: readonly number[] = [];
  private _boxLDVis = true;
  private _boxLDHX = 0;
  private _boxLDVY = 0;
  private _startX = 0;
  private _startY = 0;
  private _walkTween: Tween | null = null;
  private _clickTime = 0;

  constructor() {
    super(kuafuzhucheng0UI);
  }

  protected override initManager(): void {
    GameAction.bind(GameAction.eActionID.ladderShop, () => reach(neighbours.shopManager)?.openByType(...SHELF));
  }

  get ui(): kuafuzhucheng0UI {
    return this._ui;
  }

  override beforeOpen(): boolean {
    if (!GameArgs.args.hideWg) return SysRef.funcopenManager.panelCanOpen(LADDER, true);
    SendMsgTools.messageLocalText(Texts.COMING_SOON);
    return false;
  }

  protected override initPanel(): void {
    this._boxLDVis = true;
    const { _ui } = this;
    const { boxImg, boxLDH, boxLDV, boxWalk, f1, f2, f3, f4, f5 } = _ui;
    // Who comes back from one of them stands here again.
    for (const other of [SysRef.krManager, SysRef.worshipManager, neighbours.rankentranManager, neighbours.shopManager])
      if (other) UIStage.getMe().setFriend(this, other);
    this._shinyArr = [
      { img: _ui.imgWorship, gameActionID: GameAction.eActionID.worship },
      { img: _ui.imgBattle, gameActionID: GameAction.eActionID.ladder },
      { img: _ui.imgBoss, gameActionID: GameAction.eActionID.altarBoss },
      { img: _ui.imgRank, gameActionID: GameAction.eActionID.ranks },
      { img: _ui.imgShop, gameActionID: GameAction.eActionID.ladderShop },
      { img: _ui.imgTop, gameActionID: GameAction.eActionID.ladderTops },
    ];
    this._boxTips = [_ui.imgTipMail, _ui.imgTipFriend, _ui.imgTipRank, _ui.imgTipVideo, _ui.imgTipDailyTask];
    const layers = [f1, f2, f3, f4, f5];
    this._orix = [boxImg, ...layers].map(({ x }) => x);
    this._offSetScale = [0, ...layers.map(({ width }) => (width - f5.width) / (_ui.width - f5.width))];
    [this._boxLDHX, this._boxLDVY] = [boxLDH.x, boxLDV.y];
    [this._startX, this._startY] = [boxWalk.x, boxWalk.y];
    boxWalk.getComponent(ModelBox).show(modelOf({ look: SexType.myLook }));
    boxImg.on('mousedown', this, this.mapMouseDown);
    boxImg.on('dragmove', this, this.onMapMoving);
    boxImg.on('mouseup', this, this.mapMouseUp);
    for (const name of ['mousedown', 'click', 'mouseout'] as const)
      _ui.imgBoss2.on(name, this, (event) => _ui.imgBoss.emit(name, event));
    for (const building of this._shinyArr) {
      const { img } = building;
      img.on('click', this, () => this.checkClickIndex(building, true));
      img.on('mousedown', this, () => this.checkClickIndex(building, false));
      img.on('mouseout', this, () => this.mouseMove(building));
      const widen = (): void => {
        img.hitArea = new Rectangle(0, 0, img.width, img.height + SIGN);
      };
      widen();
      img.on('loaded', this, widen);
    }
    RDBinder.bindRD(_ui.imgTipMail, 13, _ui.labMail);
    const dots = [
      [_ui.imgTipFriend, 8],
      [_ui.imgTipRank, 330],
      [_ui.imgTipVideo, RDType.VIDEO],
      [_ui.imgTipDailyTask, RDType.DAILY_TASK],
      [_ui.imgTipBoss, 366],
      [_ui.imgTipWorship, 367],
      [_ui.imgTipKing, 371],
    ] as const;
    for (const [image, dot] of dots) RDBinder.bindRD(image, dot);
    _ui.imgTipExpend.visible = false;
  }

  protected override afterOpen(): void {
    const { boxTween } = this._ui;
    boxTween.scaleX = boxTween.scaleY = 0.92;
    Tween.to(boxTween, { scaleX: 1, scaleY: 1 }, GROWS, { ease: Ease.quintOut, coverBefore: true });
    SysRef.soundCtrl.enterMusic(this);
    timer.once(GROWS, this, this._play);
    this._walk();
    this.updateWgBattleEff();
    this.every(LOOKS_AGAIN, this.updateWgBattleEff);
    // What lies where comes first, the rest with a later visit.
    if (WgEntranManager.canGuide) this.checkGuide();
    SysRef.guideManager.pushGuide(GUIDE_BEFORE, false, { cb: () => (WgEntranManager.canGuide = true) });
  }

  protected override afterClose(): void {
    timer.clear(this, this._play);
    this._walkTween?.clear();
    SysRef.soundCtrl.leaveMusic(this);
  }

  private _play(): void {
    SysRef.soundCtrl.enterMusic(this, MUSIC);
  }

  private _walk(): void {
    const { boxEnd, boxWalk } = this._ui;
    this._walkTween?.clear();
    Object.assign(boxWalk, { x: this._startX, y: this._startY, visible: true, scaleX: 0.9, scaleY: 0.9 });
    const end = { x: boxEnd.x, y: boxEnd.y, scaleX: 1.2, scaleY: 1.2 };
    this._walkTween = Tween.to(boxWalk, end, WgEntranManager.WALK_TIME, { complete: () => (boxWalk.visible = false) });
  }

  /** Says on the map when the tournament is near, and while it is fought. */
  updateWgBattleEff(): void {
    if (!this.uiLoader?.view) return;
    const { boxDoing, boxWill } = this._ui;
    const { sumInfo } = SysRef.krManager;
    if (sumInfo) {
      const since = MyLogicData.data.srvSysSec - sumInfo.seasonBeginTime;
      boxWill.visible =
        since >= GamePlayTpl.queryValueByID(WILL_BEGIN) && since <= GamePlayTpl.queryValueByID(WILL_END);
    }
    const period = neighbours.wbInfoManager?.period ?? 0;
    boxDoing.visible = period >= DOING && period < OVER;
  }

  // --- Pulling the map
  mapMouseDown(): void {
    const { boxImg, f5, width } = this._ui;
    const room = f5.width - width;
    Tween.clearAll(boxImg);
    boxImg.startDrag({ area: new Rectangle(-room, boxImg.y, room, 0) });
  }
  /** Scrolls until the building stands in the middle. */
  checkTween2Sys(building: Sprite): void {
    const { boxImg, f5, width } = this._ui;
    const { x } = building.localToLocal(building.width / 2, 0, boxImg);
    const goal = Math.max(width - f5.width, Math.min(0, width / 2 - x));
    Tween.to(boxImg, { x: goal }, SCROLLS, { ease: Ease.cubicInOut, update: () => this.onMapMoving() });
  }
  mapMouseUp(): void {
    this._ui.boxImg.stopDrag();
  }
  onMapMoving(): void {
    const { boxImg, f3, f6 } = this._ui;
    const moved = boxImg.x - this._orix[0];
    for (const k of LAYERS) this._ui[`f${k}`].x = this._orix[k] - moved * this._offSetScale[k];
    f6.x = f3.x;
  }

  // --- Buildings
  checkClickIndex(building: Building, isUp: boolean): void {
    if (isUp) this.mouseUp(building);
    else this.mouseDown(building);
  }
  mouseDown({ img }: Building): void {
    img.filters = [new ColorFilter().brightness(20)];
    this._clickTime = timer.now;
  }
  mouseMove({ img }: Building): void {
    img.filters = [];
  }
  mouseUp(building: Building): void {
    this.mouseMove(building);
    if (timer.now - this._clickTime <= TAP) GameAction.doAction(building.gameActionID);
  }

  // --- The bars
  protected override mouse_click({ target }: PointerInput): void {
    if (target === this._ui.btnExpend) this.BoxLDVis = !this._boxLDVis;
    else if (target.name in ways) reach(neighbours[ways[target.name]])?.openMe();
  }

  set BoxLDVis(on: boolean) {
    if (on === this._boxLDVis) return;
    this._boxLDVis = on;
    const { boxLDH, boxLDV, boxTip, btnExpend } = this._ui;
    btnExpend.rotation = on ? 0 : FOLDED;
    boxTip.visible = !on && this._boxTips.some(({ visible }) => visible);
    const fold = (bar: Sprite, goal: Readonly<{ x?: number; y?: number }>): void => {
      if (on) bar.visible = true;
      Tween.to(bar, { ...goal, alpha: on ? 1 : 0 }, FOLDS, {
        coverBefore: true,
        complete: () => (bar.visible = on),
      });
    };
    fold(boxLDH, { x: on ? this._boxLDHX : FOLD_X });
    fold(boxLDV, { y: on ? this._boxLDVY : FOLD_Y });
  }

  // --- Its guide
  checkGuide(): void {
    const { othersManager } = SysRef;
    if (othersManager.checkGuide(GUIDE_BEFORE) && !othersManager.checkGuide(GUIDE)) timer.callLater(this, this._guide);
  }
  private _guide(): void {
    if (this.canRunSysGuide()) SysRef.guideManager.pushGuide(GUIDE);
  }
  canRunSysGuide(): boolean {
    return this.isOpen && WgEntranManager.canGuide && !UIStage.getMe().hasFloatUI(this) && !SysRef.guideManager.running;
  }
}

onReset(() => {
  WgEntranManager.canGuide = false;
});

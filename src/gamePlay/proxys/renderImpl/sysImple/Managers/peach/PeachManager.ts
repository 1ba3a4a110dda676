/*
 * Draws the player's current tree, opens the challenge for its next peach and works out the
 * garden's red dots. State comes in through MSG_PEACH: _synced stores the garden, redraws an open
 * panel, refreshes an open gift panel and checks the dots. What is drawn is derived from that
 * stored garden and the tables, with _lastPeach as the one memory between two draws, which reveals
 * that a peach was taken. Speech bubbles and the countdown run on timers while the panel is open
 * and are stopped when it closes.
 */
import type { Sprite } from '#engine';
import { Tween, timer } from '#engine';
import type { LeftToday, ManagerBase as Manager } from '#game';
import {
  CardTool,
  foesOf,
  GamePlayTpl,
  IntroPanel,
  ItemTool,
  ManagerBase,
  ModelBox,
  MyLogicData,
  neighboursOf,
  oneOf,
  RDBinder,
  RDType,
  ResGetTools,
  RewardNonActivityBaseManager,
  RewardType,
  SendMsgTools,
  SpeakBubble,
  StrTools,
  SysRef,
  TimerCountMode,
  TimerServer,
  TplTable,
  UIStage,
} from '#game';
import { PfApi } from '#src/pf/PfApi';
import { pantaoUI } from '#views';
import type { Garden } from './orchard';
import { MAX, peachesLeft, SWEEPS } from './orchard';
import { PeachChaPanel } from './PeachChaPanel';
import { PeachCmd } from './PeachCmd';
import { PeachReward } from './PeachReward';
import { PeachRwdPanel } from './PeachRwdPanel';
import { PeachRwdTpl } from './PeachRwdTpl';
import { PeachSupport } from './PeachSupport';
import { PeachTpl } from './PeachTpl';

const FUNCTION = 74;
const RULES = 1081; // 1. 每天五颗桃，每颗都有守卫，打赢了就归你。 2. 一棵树的桃摘完，就去下一棵…
/**
 * One text holds several speeches with a bar between them; _speak splits it there and picks one.
 */
const SPEECHES = 1082; // 桃子还没熟，别急|是谁在偷看我的桃树？|想吃桃子，先过我这一关|今天的风里有桃香…
/**
 * Counted in frames, not milliseconds, since _newDay hands it to frameOnce.
 */
const DOT_DELAY = 30;
/** Where a peach hangs. */
const HANGS = -130;
/** Where it has fallen to. */
const FALL = 420;
/** Ms that it falls. */
const FALL_TIME = 900;
/** Ms between two things that the guard says. */
const SILENCE = 6000;
/** Trees of the way that show. */
const TREES = 5;
/** Trees that lie behind the player. */
const BEHIND = 1;
/** Size of a peach whose turn has come. */
const LARGE = 1.3;
/** Size of all others. */
const SMALL = 0.85;

const neighbours = neighboursOf<{ readonly riftManager?: Manager }>();

/** A tree of peaches, each with its guard: five a day. */
export class PeachManager extends ManagerBase<pantaoUI> {
  static override readonly FUN_ID = FUNCTION;
  readonly MAX = MAX;
  /**
   * Null until the first MSG_PEACH; getters and checkTip must cope with that. It is replaced as a
   * whole, not changed in place.
   */
  private _garden: Garden | null = null;
  /** The peach that was next when the player last looked. */
  private _lastPeach = 0;
  /** Peaches wait today, and the player hasn't given up. */
  private _tip = true;
  private _bubble: SpeakBubble | null = null;
  private readonly _timer = new TimerServer(TimerCountMode.COUNT_DOWN, true, '[hh]:[mm]:[ss]');

  constructor() {
    super(pantaoUI);
  }

  protected override initManager(): void {
    this.follow({
      [PeachCmd.MSG_PEACH]: this._synced,
      // The reply carries just a code to show. The new state comes with MSG_PEACH, so nothing is
      // redrawn here.
      [PeachCmd.RET_CHA]: ({ thecode }) => SendMsgTools.msgByOper(PeachCmd.RET_CHA, thecode),
      [PeachCmd.RET_RWD]: ({ thecode }) => SendMsgTools.msgByOper(PeachCmd.RET_RWD, thecode),
      '28.29': this._newDay,
      '2.47': this._readTip,
    });
    SysRef.trainingManager.registerSysMan(FUNCTION, this, RDType.PEACH);
    // checkTip keeps the dots dark while the function is unavailable, so they have to be worked
    // out again once it opens.
    SysRef.funcopenManager.registerFunOpenListener(FUNCTION, () => this.checkTip());
  }

  /** After a defeat the player knows of the peaches that are left. */
  set tip(tip: boolean) {
    // Saved as well as held, because _readTip later overwrites the field with the stored value.
    // The check comes last, as it reads the field.
    CardTool.saveLocalTip('peach', tip);
    this._tip = tip;
    this.checkTip();
  }

  /**
   * Null means that no garden has arrived yet, which differs from a garden with 0 left.
   */
  get leftToday(): LeftToday | null {
    return this._garden && { left: this._left, all: MAX };
  }

  /**
   * Fights and sweeps use up the same five: with 1 peach won and 3 of 5 sweeps remaining, 5 - 1 -
   * 2 = 2 are left.
   */
  private get _left(): number {
    return this._garden ? peachesLeft(this._garden, GamePlayTpl.queryValueByID(SWEEPS)) : 0;
  }

  private get _tree(): readonly PeachTpl[] {
    const treeIndex = this._garden?.treeindex ?? 0;
    return TplTable.getTbl(PeachTpl).getTplInfo(0, { treeIndex }).list;
  }

  /**
   * The panel stays shut when openByCombating answers true; it is asked only after the base class
   * has agreed to open.
   */
  override beforeOpen(): boolean {
    return super.beforeOpen() && !SysRef.peachField.openByCombating();
  }

  protected override initPanel(): void {
    const { _ui } = this;
    // The rift manager is optional here, so the two are paired only where it exists.
    if (neighbours.riftManager) UIStage.getMe().setFriend(this, neighbours.riftManager);
    _ui.btnSupport.on('click', this, () => PeachSupport.getMe().openByIndex(0));
    // Each key must be the name of a button in the view, since the loop below looks it up there.
    // Handlers that need the garden or a row of its tree do nothing until there is one.
    const taps = {
      btnBack: () => this.closeMe(),
      btnIntro: () => IntroPanel.getMe().showIntro(RULES),
      btnRwd: () => this._garden && PeachRwdPanel.getMe().showPanel(this._garden),
      btnReward: () => SysRef.peachReward.openMe(),
      btnSweeping: () => this._tree[0] && SysRef.peachSweeping.open(this._tree[0]),
      btnPick: () => this._pick(),
    };
    for (const [name, tap] of Object.entries(taps)) _ui[name as keyof typeof taps].on('click', this, tap);
    for (const spot of this._spots) spot.area.on('click', this, this._pick);
    RDBinder.bindRD(_ui.imgTipRwd, RDType.PEACH_RWD);
    RDBinder.bindRD(_ui.imgTipReward, RewardNonActivityBaseManager.getRDType(RewardType.PEACH));
    // At zero the label is emptied, so no finished countdown stays on screen.
    this._timer.timerListener = (rest, text) => {
      _ui.labTime.text = rest ? `${text}后再熟` : '';
    };
  }

  protected override afterOpen(): void {
    super.afterOpen();
    const { btnReward, btnSweeping, imgFallen } = this._ui;
    // Sweeping and the pass both hang on a purchase, so their buttons are hidden where paying
    // isn't possible. The pass must also be available as a function of its own.
    const canPay = PfApi.getMe().canPay();
    btnSweeping.visible = canPay;
    btnReward.visible = canPay && SysRef.funcopenManager.sysAvailable(PeachReward.FUN_ID);
    // Hidden before _render, because _render may show it again for a peach that was won while the
    // panel was closed.
    imgFallen.visible = false;
    this._render();
    this._speak();
  }

  protected override afterClose(): void {
    super.afterClose();
    this._timer.stopCount();
    // _speak sets itself up again after each speech, so without this a closed panel would go on
    // talking.
    timer.clear(this, this._speak);
    this._bubble?.end();
    this._bubble = null;
  }

  /**
   * Pairs each peach box with its area by position: index 0 is the peach of order 1. Both lists
   * must stay in that order, as _render and _showTaken rely on it.
   */
  private get _spots() {
    const { box0, box1, box10, box11, box12, box13, box14, box2, box3, box4 } = this._ui;
    const areas = [box10, box11, box12, box13, box14];
    return [box0, box1, box2, box3, box4].map((box, i) => ({ box, area: areas[i] }));
  }

  private _render(): void {
    const { _garden: garden, _ui } = this;
    // A message can arrive before the view is loaded; afterOpen draws later from the stored
    // garden.
    if (!garden || !this.uiLoader?.view) return;
    const { peachindex, treeindex } = garden;
    const left = this._left;
    const peaches = this._tree;
    const next = peaches.find(({ order }) => order === peachindex);
    this._spots.forEach(({ area, box }, i) => {
      // Positions count from 0 and peachindex from 1. With peachindex 3, spots 0 and 1 are taken,
      // spot 2 is next and the others are young; once the day's five are gone, spot 2 looks young,
      // too.
      const isNext = i + 1 === peachindex && left > 0;
      const picture = box.nodes.peach;
      picture.skin = i + 1 < peachindex ? skins.taken : isNext ? skins.ripe : skins.young;
      box.scaleX = box.scaleY = isNext ? LARGE : SMALL;
      if (isNext) Object.assign(_ui.imgHalo, middleOf(area, box));
    });
    // A missing table row hides the button as well, since _pick would find nothing to fight for.
    _ui.imgHalo.visible = _ui.btnPick.visible = left > 0 && next !== undefined;
    _ui.labStageName.text = `第${treeindex}株 · ${peaches[0]?.lev ?? 0}级`;
    // Swept peaches count here, too: 2 left reads 3/5 however the three were gathered.
    _ui.labToday.text = `今日已摘 ${MAX - left}/${MAX}`;
    _ui.btnSweeping.disabled = left === 0;
    _ui.listRwd.array = left > 0 && next ? ItemTool.splitAsItems(next.rawrwd).map((ctn) => ({ ctn })) : [];
    if (next) _ui.boxEffModel.getComponent(ModelBox).show(foesOf(next.insId).first?.sceneModel ?? '');
    // Nothing to wait for while peaches are left. Otherwise the countdown runs to the next day by
    // the server's clock, not the device's.
    if (left > 0) this._timer.stopCount();
    else this._timer.startCount(TimerServer.getNextDay(false) - MyLogicData.data.srvSysMS);
    this._renderWay(treeindex);
    this._showTaken(peachindex);
  }

  /** The tree before the player's, their own and those to come. */
  private _renderWay(current: number): void {
    const last = TplTable.getTbl(PeachTpl).getFlattenList().at(-1)?.treeIndex ?? 0;
    // The window starts one tree behind the player but is held inside the table. With 20 trees,
    // tree 7 shows 6 to 10, tree 1 shows 1 to 5 and tree 20 shows 16 to 20. With fewer than five
    // trees the start falls back to 1 and the list is shorter.
    const first = Math.max(1, Math.min(current - BEHIND, last - TREES + 1));
    const gifts = new Set(
      TplTable.getTbl(PeachRwdTpl)
        .getFlattenList()
        .map(({ treeIndex }) => treeIndex),
    );
    this._ui.listTree.array = Array.from({ length: Math.min(TREES, last) }, (_, i) => {
      const index = first + i;
      return { index, current, hasGift: gifts.has(index) };
    });
  }

  /** The peach that the player has won falls from the tree. */
  private _showTaken(next: number): void {
    // Zero means that nothing was drawn before, so the first draw just remembers the peach and
    // drops none. The memory outlives closing the panel, so a peach won in battle falls when the
    // garden is shown again.
    const before = this._lastPeach;
    this._lastPeach = next;
    if (!before || before === next) return;
    const { box5, boxEffLevup, imgFallen } = this._ui;
    // The peach that fell is the former next one: going from 2 to 3 drops peach 2, at index 1.
    const { area, box } = this._spots[before - 1];
    Object.assign(box5, middleOf(area, box));
    // The last fall left the picture low and faded out, so its place and alpha are set anew before
    // the tween.
    Object.assign(imgFallen, { visible: true, y: HANGS, alpha: 1 });
    ResGetTools.playSkEffect(box5, '1086', `taozi${before}_die`);
    const complete = (): void => {
      imgFallen.visible = false;
    };
    Tween.to(imgFallen, { y: FALL, alpha: 0 }, FALL_TIME, { complete });
    // All five are taken: the way leads on to the next tree.
    if (next < before) ResGetTools.playSkEffect(boxEffLevup, '1085');
  }

  /** Whichever peach is tapped, the next one is fought for. */
  private _pick(): void {
    // Without a garden the order is compared with undefined and finds no peach, so a tap does
    // nothing.
    const peach = this._tree.find(({ order }) => order === this._garden?.peachindex);
    if (peach && this._left > 0) PeachChaPanel.getMe().openPeach(peach);
  }

  private _speak(): void {
    const { boxBubble, boxEffModel } = this._ui;
    const words = StrTools.toStr(SPEECHES).split('|');
    this._bubble = SpeakBubble.getBubble();
    const { x, y } = boxEffModel;
    // When the bubble is over, it is let go and the next speech is set for 6000 ms later.
    this._bubble.showBubble(oneOf(words), boxBubble, x - 70, y - 190, () => {
      this._bubble = null;
      timer.once(SILENCE, this, this._speak);
    });
  }

  /**
   * Runs with the panel closed, too, since the dots depend on it. The flag true makes the gift
   * panel redraw instead of opening again.
   */
  private _synced(garden: Garden): void {
    this._garden = garden;
    if (this.isOpen) this._render();
    const gifts = PeachRwdPanel.getMe();
    if (gifts.isOpen) gifts.showPanel(garden, true);
    this.checkTip();
  }

  private _newDay(): void {
    // A copy with the day's count at zero, so whoever still holds the former garden object sees no
    // change.
    if (this._garden) this._garden = { ...this._garden, daygotpeachcount: 0 };
    UIStage.getMe().closeWithFree(this);
    timer.frameOnce(DOT_DELAY, this, this._readTip);
  }

  private _readTip(): void {
    // The stored answer replaces the one in memory, so a defeat counts for as long as the storage
    // reports it.
    this._tip = CardTool.getLocalTip('peach');
    this.checkTip();
  }

  /**
   * Two reasons light the garden: a gift to claim, and peaches left that the player hasn't given
   * up. Despite its name, hightreelev is compared with tree indexes. With stepprizeindex 1 and
   * hightreelev 3, gift 2 lights the dot if its tree is 3 or lower.
   */
  checkTip(): void {
    const { hightreelev = 0, stepprizeindex = 0 } = this._garden ?? {};
    const isOpen = this._garden !== null && SysRef.funcopenManager.sysAvailable(FUNCTION);
    const gift = TplTable.getTbl(PeachRwdTpl)
      .getFlattenList()
      .some(({ index, treeIndex }) => index > stepprizeindex && treeIndex <= hightreelev);
    RDBinder.sendTip(this, RDType.PEACH_RWD, isOpen && gift);
    // Sent for the garden as well as for the gift button, so the gift is noticed from outside the
    // panel.
    RDBinder.sendTip(this, RDType.PEACH, isOpen && gift);
    RDBinder.invite(this, RDType.PEACH, isOpen && this._tip && this._left > 0);
  }
}

/**
 * Adds the positions of both sprites, which places the halo and the falling peach at the right
 * spot.
 */
const middleOf = (area: Sprite, box: Sprite) => ({ x: area.x + box.x, y: area.y + box.y });

const skins = {
  taken: 'ui/modes/peachTaken.webp',
  ripe: 'ui/modes/peachRipe.webp',
  young: 'ui/modes/peachYoung.webp',
} as const;

import { Box, Ease, Tween, timer } from '#engine';
import {
  CoinIcon,
  CostMessageBox,
  ResGetTools,
  SendMsgTools,
  StrTools,
  SysRef,
  setVisible,
  TimerCountMode,
  TimerServer,
  UITools,
  WealthType,
} from '#game';
import type { Land, SeedEntry } from './Farm';
import { Farm } from './Farm';
import { FarmCmd } from './FarmCmd';
import { FarmReqType } from './FarmReqType';
import { resetPrice } from './farmRules';
import { LandUpPanel } from './LandUpPanel';

const ASK_RESET = 1541; // 这块地还要歇&1&。花&0&鸣玉，让它马上歇好？
const SPARKLES = '1121';
/** Degrees of a turn. */
const TURN = 5;
/** Frames between two turns. */
const PACE = 5;
/** Pictures of a plant before it is ripe. */
const STAGES = 3;
/** Ms for which each shows while the plant shoots up. */
const STAGE_TIME = 260;
/** Ms in which the ripe one grows. */
const RIPE_TIME = 150;
/** Clover grows while the earth rests. */
const CLOVER = 0;
const RISE = 70;
const RISE_TIME = 1100;

/** What the player does on all plots: sows and harvests, chooses what follows, or makes the land better. */
export type FarmMode = 'tend' | 'next' | 'improve';

/** What a tapped plot tells the screen: the seeds to offer, if any. */
export interface PlotTap {
  readonly listarray: readonly SeedEntry[];
  readonly show: boolean;
}

/** One of the farm's plots. */
export class LandCell extends Box<Land> {
  /** Something is being sown: taps wait, and the plant shows when it has come up. */
  isInSeedEffect = false;
  private _mode: FarmMode = 'tend';
  /** Ms of rest left. */
  private _cdTime = 0;
  private readonly _timer = new TimerServer(TimerCountMode.COUNT_DOWN, true, '[hh]:[mm]:[ss]', this);

  protected override onAwake(): void {
    super.onAwake();
    this.nodes.click.on('click', this, this.onClick);
    this._timer.timerListener = (rest, text) => this._tick(rest, text);
  }

  protected override stageChanged(): void {
    super.stageChanged();
    if (this.onStage) timer.frameLoop(PACE, this, this._turnGear);
    else timer.clear(this, this._turnGear);
    if (this.onStage) this._render();
    else this._timer.stopCount();
  }

  override set dataSource(land: Land) {
    super.dataSource = land;
    if (land) this._render();
  }

  showMode(mode: FarmMode): void {
    this._mode = mode;
    this._render();
  }

  /** Nothing comes up any more. */
  stopSowing(): void {
    timer.clear(this, this._grow);
    Tween.clearAll(this.nodes.seed);
    this.nodes.seed.scaleX = this.nodes.seed.scaleY = 1;
    this.isInSeedEffect = false;
  }

  /** Seeds fall; nothing answers until they have come up. */
  beginSowing(): void {
    this.isInSeedEffect = true;
    setVisible(this.nodes, { sow: false });
  }

  /** From the first leaves to what can be harvested. */
  magnifySeed(): void {
    this._grow(1);
  }

  /** What was harvested rises from the bed. */
  showGain(item: number, count: number): void {
    const gain = this.nodes.gain;
    gain.nodes.icon.getComponent(CoinIcon).itemID = item;
    gain.nodes.labGain.text = `+${StrTools.getCurrencyStr(count)}`;
    Tween.clearAll(gain);
    Object.assign(gain, { visible: true, alpha: 1, y: RISE });
    const complete = (): void => {
      gain.visible = false;
    };
    Tween.to(gain, { y: 0 }, RISE_TIME, { ease: Ease.cubicOut });
    Tween.to(gain, { alpha: 0 }, RISE_TIME / 3, { delay: RISE_TIME, complete });
  }

  onClick(): void {
    const land = this.dataSource;
    if (!land || this.isInSeedEffect) return;
    const tap: PlotTap = { listarray: [], show: false };
    this.data = tap;
    if (land.lock) SendMsgTools.message(Farm.openingOf(land.fieldindex)?.tip ?? '');
    else if (this._mode === 'next') this.data = this._offer(land);
    else if (land.growupseed)
      SysRef.sendRpcNotice(FarmCmd.REQ_INFO, { querytype: FarmReqType.GET_RWD, parm1: land.fieldindex });
    else if (this._mode === 'improve') LandUpPanel.getMe().showMe(land);
    else if (this._cdTime) this.resetCd();
    else this.data = this._offer(land);
  }

  resetCd(): void {
    const { fieldindex = 0 } = this.dataSource ?? {};
    const num = resetPrice(SysRef.farmManager.cost, this._cdTime / 1000);
    CostMessageBox.getMe().open({
      coin: WealthType.YB,
      num,
      desc1: '',
      desc: StrTools.getLocalText(ASK_RESET, [num, TimerServer.formatByMiniSec('[hh]:[mm]:[ss]', this._cdTime, true)]),
      fun: () => SysRef.sendRpcNotice(FarmCmd.REQ_INFO, { querytype: FarmReqType.RESET_CD, parm1: fieldindex }),
    });
  }

  private _offer({ fieldindex, fieldlandindex }: Land): PlotTap {
    return { listarray: SysRef.farmManager.renderSeed(fieldindex, fieldlandindex), show: true };
  }

  private _render(): void {
    const land = this.dataSource;
    if (!land || !this.onStage) return;
    const { fieldindex, fieldlandindex: grade, growupseed, lock = false } = land;
    const isPre = this._mode === 'next' && !lock;
    const isUp = this._mode === 'improve' && !lock && !growupseed;
    const isPlain = !isPre && !isUp;
    const isRipe = growupseed > 0 && !this.isInSeedEffect;
    const next = SysRef.farmManager.farm.hasPre(fieldindex);
    UITools.showViewSwitcherByName(this.nodes.land, `land${grade}`);
    if (!this.isInSeedEffect) UITools.showViewSwitcherByName(this.nodes.seed, `zhiwu${growupseed}`);
    setVisible(this.nodes, {
      assart: lock,
      seed: isPlain,
      speedEff: isPlain && isRipe,
      get: isPlain && isRipe,

      pre: isPre && !next,
      boxPre: isPre && next > 0,
      eff: isUp && !Farm.isMax(grade),
      up: isUp && Farm.isMax(grade),
    });
    if (isRipe && !this.nodes.get.children.length) ResGetTools.playSkEffect(this.nodes.get, SPARKLES, 'texiao', true);
    const choice = next ? SysRef.farmManager.farm.exitPre(fieldindex, next) : null;
    if (choice) {
      const seed = this.nodes.boxPre;
      UITools.showViewSwitcherByName(seed.nodes.boxCtn, choice.quality - 1);
      seed.nodes.seed.resID = choice.icon;
    }
    this._cdTime = SysRef.farmManager.farm.restOf(land);
    if (this._cdTime) this._timer.startCount(this._cdTime);
    else this._timer.stopCount();
    this._renderRest();
  }

  private _tick(rest: number, text: string): void {
    this._cdTime = rest;
    this.nodes.cd.text = rest ? text : '';
    this._renderRest();
  }

  /** While the earth rests clover grows, or what was chosen to follow. */
  private _renderRest(): void {
    const land = this.dataSource;
    const { fieldindex, fieldlandindex, growupseed, lock = false } = land;
    const isEmpty = !lock && !growupseed && !this.isInSeedEffect && this._mode === 'tend';
    const rests = isEmpty && this._cdTime > 0;
    const passed = 1 - Math.min(1, this._cdTime / (Farm.gradeOf(fieldlandindex)?.cd || 1));
    setVisible(this.nodes, { cd: rests, pro: rests, sow: isEmpty && !rests });
    this.nodes.pro.value = passed;
    if (this.isInSeedEffect) return;
    const stage = Math.min(STAGES, 1 + Math.floor(passed * STAGES));
    const plant = SysRef.farmManager.farm.hasPre(fieldindex) || CLOVER;
    UITools.showViewSwitcherByName(this.nodes.growing, rests ? `${plant}_${stage}` : '');
  }

  private _grow(stage: number): void {
    // The server may tell of the sown plot before or after its answer.
    const land = SysRef.farmManager.farm.land(this.dataSource.fieldindex) ?? this.dataSource;
    const { growupseed } = land;
    const seed = this.nodes.seed;
    const growing = this.nodes.growing;
    const isRipe = stage > STAGES;
    UITools.showViewSwitcherByName(growing, isRipe ? '' : `${growupseed}_${stage}`);
    if (!isRipe) {
      timer.once(STAGE_TIME, this, this._grow, [stage + 1]);
      return;
    }
    seed.scaleX = seed.scaleY = 0;
    seed.visible = true;
    UITools.showViewSwitcherByName(seed, `zhiwu${growupseed}`);
    const complete = (): void => {
      this.isInSeedEffect = false;
      this.dataSource = land;
    };
    Tween.to(seed, { scaleX: 1, scaleY: 1 }, RIPE_TIME, { ease: Ease.backOut, complete });
  }

  private _turnGear(): void {
    const gear = this.nodes.pre.nodes.gear;
    if (this.nodes.pre.visible) gear.rotation = (gear.rotation + TURN) % 360;
  }
}

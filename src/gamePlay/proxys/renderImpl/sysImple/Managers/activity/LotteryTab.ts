import type { Label, Sprite, View } from '#engine';
import type { stClickOAItem, stQueryDetailOAInfo_RET } from '#netData';
import { SendMsgTools } from '#src/game/orv/render/sysTools/utils/SendMsgTools';
import { StrTools } from '#src/game/orv/render/sysTools/utils/StrTools';
import { Texts } from '#src/game/orv/render/sysTools/utils/Texts';
import type { SkEffect } from '#src/gamePlay/proxys/avatarImpl/animation/SkEffect';
import { ResGetTools } from '#src/gamePlay/proxys/avatarImpl/ResGetTools';
import { QueryTools } from '#src/gamePlay/proxys/logicImpl/QueryTools';
import type { CostHtml } from '#src/script/CostHtml';
import type { IconGrid } from '../grid/IconGrid';
import type { Got } from '../item/GainPanel';
import { HeldResult } from '../item/HeldResult';
import type { OddsButton } from '../odds/OddsButton';
import type { Odds } from '../odds/OddsPanel';
import { ActivityImpl } from './ActivityImpl';
import { ActivitySubTpl } from './ActivitySubTpl';
import { CardTableRwd } from './CardTableRwd';
import type { DrawTarget } from './CardTableRwdBox';
import type { DrawRound } from './drawRound';
import { drawRoundOf } from './drawRound';
import { drawCost, showDrawn } from './showDrawn';

const ROUND_TIP = 529; // 全部领取后，下一轮从头数起

export type Draws = 1 | 10;

/** What draws take. */
interface DrawPurse {
  readonly item: number;
  /** Jade for one draw, while there are too few items; 0 for none. */
  readonly jade: number;
  /** Items for one draw and for ten, where that isn't one each. */
  readonly prices?: readonly [one: number, ten: number];
  /** Free ones that are left today. */
  readonly free: number;
}

/** Nodes of the scene. */
interface LotteryParts {
  readonly costs: readonly [one: CostHtml, ten: CostHtml];
  /** In place of the first cost while a draw is free. */
  readonly free: readonly Sprite[];
  /** There are items for ten. */
  readonly ten: Sprite;
  /** The next gift for many draws, where one alone shows: a tap on its `box` leads to all. */
  readonly next?: { readonly box: Sprite; readonly icon: IconGrid; readonly progress: Label; readonly reached: Sprite };
  /** Where the effect plays. */
  readonly stage: Sprite;
}

/** An effect of which one motion plays before a result. */
interface Reveal {
  readonly effect: string;
  readonly motion: string;
  /** Goes on as long as nothing is drawn. */
  readonly rest?: string;
}

/** `<DrawButtons>` bring the way to the odds. While the effect plays `boxSkip` lies over all, and a tap ends it. */
export type LotteryView = View & { readonly btnOdds: OddsButton; readonly boxSkip: Sprite };

/** A lottery of an event: one draw or ten, and gifts for many. Subclasses say what it takes and what plays. */
export abstract class LotteryTab<V extends LotteryView> extends ActivityImpl<V> {
  /** The entry with the gifts for many draws. */
  private _goals: stQueryDetailOAInfo_RET | null = null;
  private _effect: SkEffect | null = null;
  /** What follows when the effect has played. */
  private _next: (() => void) | null = null;
  /** What was won. */
  private readonly _result = new HeldResult();

  protected abstract get purse(): DrawPurse;
  protected abstract get parts(): LotteryParts;
  abstract get odds(): Odds;
  /** Since the event began. */
  protected abstract get drawn(): number;
  protected abstract readonly reveal: Reveal;
  /** Something waits for the player. */
  protected abstract getRed(): boolean;
  /** The sub type of the entry with the gifts. */
  protected get goalType(): number {
    return this.SUB_TYPE;
  }

  protected override initManager(): void {
    super.initManager();
    this.followOpen({
      '28.12': this._claimed,
      itemCmdUpdateBagItem: this._heldChanged,
      updateBagWealth: this._heldChanged,
    });
  }

  protected override initPanel(): void {
    super.initPanel();
    this._ui.btnOdds.odds = () => this.odds;
    this._ui.boxSkip.on('click', this, this.land);
    this.parts.next?.box.on('click', this, () => this.showGoal());
  }

  protected override afterOpen(): void {
    super.afterOpen();
    this._rest();
    if (this.goalType !== this.SUB_TYPE) this._askGoals();
  }

  /** What was won shows even so. */
  protected override afterClose(): void {
    this._next = null;
    this._stop();
    this._result.show();
  }

  // --- What the server tells
  /** How it stands has changed. */
  protected stateChanged(): void {
    if (this.isOpen) this.renderPanel();
    this.checkTip();
  }

  override updateInfo(info: stQueryDetailOAInfo_RET): void {
    const isGoals = info.thecode === 0 && info.subid === this._goalEntry;
    if (isGoals) this._goals = info;
    super.updateInfo(info);
    if (!isGoals || !this.isOpen) return;
    this.renderGoal();
    this.showGoal(true);
    this.checkTip();
  }

  private get _goalEntry(): number {
    return this.Master.getSubID(this.MAIN_TYPE, this.goalType);
  }

  private _askGoals(): void {
    this.sendRpcNotice('28.21', { mainid: this.MAIN_TYPE, subid: this._goalEntry });
  }

  /** Its own entry is asked about anyway. */
  private _claimed({ code, mainid }: stClickOAItem): void {
    if (code === 0 && mainid === this._goalEntry && mainid !== this._subid) this._askGoals();
  }

  private _heldChanged(): void {
    this.refreshCost();
    this.checkTip();
  }

  // --- Drawing
  protected holds(draws: number): boolean {
    return QueryTools.getItemCountByID(this.purse.item) >= this._priceOf(draws);
  }
  private _priceOf(draws: number): number {
    return this.purse.prices?.[draws === 10 ? 1 : 0] ?? draws;
  }

  /** An effect plays, and shows in the end what was won. */
  protected get plays(): boolean {
    return !!this._next;
  }

  /** Says so while it plays. */
  protected isBusy(): boolean {
    if (this.plays) SendMsgTools.messageLocalText(Texts.WAIT);
    return this.plays;
  }

  /** Shows what came of it, once the effect has played. */
  protected win(items: readonly Got[], draws: Draws, again: () => void): void {
    this._result.hold(items, () => showDrawn(items, draws, this._costOf(draws), this.isOpen ? again : null));
    if (this.isOpen) this.play(() => this._result.show());
    else this._result.show();
  }

  /** Plays the effect, and goes on from there. */
  protected play(then: () => void): void {
    const { effect, motion } = this.reveal;
    this._next = then;
    this._stop();
    this._effect = ResGetTools.playSkEffect(this.parts.stage, effect, motion, false, 0, true, () => this.land());
    this.setRevealing(true);
  }

  /** The effect has ended, or a tap has ended it. */
  protected land(): void {
    const next = this._next;
    if (!next) return;
    this._next = null;
    this._rest();
    next();
  }

  private _rest(): void {
    const { effect, rest } = this.reveal;
    this._stop();
    if (rest) this._effect = ResGetTools.playSkEffect(this.parts.stage, effect, rest, true);
    this.setRevealing(false);
  }

  /** The scene moves with the effect, and rests without it. */
  protected setRevealing(on: boolean): void {
    this._ui.boxSkip.visible = on;
  }

  private _stop(): void {
    this._effect?.dispose();
    this._effect = null;
  }

  // --- What it shows
  protected override renderPanel(): void {
    this.refreshCost();
    this.renderGoal();
  }

  private _costOf(draws: Draws): ReturnType<typeof drawCost> {
    const { item, jade, prices } = this.purse;
    return prices ? { type: item, value: this._priceOf(draws) } : drawCost(item, draws, jade);
  }

  protected refreshCost(): void {
    const { costs, free, ten } = this.parts;
    const isFree = this.purse.free > 0;
    costs[0].setItem(this._costOf(1));
    costs[1].setItem(this._costOf(10));
    costs[0].visible = !isFree;
    for (const sign of free) sign.visible = isFree;
    ten.visible = this.holds(10);
  }

  protected override checkTip(): void {
    // Before it was opened, the server alone knows of the gifts.
    if (!this._goals) return;
    this.Master.updateSubActTipByManager(this.MAIN_TYPE, this.SUB_TYPE, this.getRed(), this.holds(1));
  }

  // --- Gifts for many draws
  protected get round(): DrawRound {
    return drawRoundOf(ActivitySubTpl.queryByMainID(this._goalEntry), this._goals, this.drawn);
  }

  /** The one that shows beside the buttons. */
  protected get nextGift(): DrawTarget | undefined {
    return this.round.next;
  }

  protected renderGoal(): void {
    const { next: shown } = this.parts;
    const { count, waits } = this.round;
    const next = this.nextGift;
    if (!shown) return;
    shown.icon.visible = !!next;
    shown.progress.text = next ? `${count}/${next.count}` : '';
    shown.reached.visible = waits;
    if (next) shown.icon.dataSource = next;
  }

  /** Before the count of draws, and below all gifts. */
  protected get goalWords(): readonly [caption: string, tip: string] {
    return [StrTools.getLocalText(Texts.ROUNDS_DRAWN, [this.round.number]), StrTools.getLocalText(ROUND_TIP)];
  }

  showGoal(refresh = false): void {
    const { count, targets } = this.round;
    CardTableRwd.getMe().showPanel(targets, this.drawn, ...this.goalWords, refresh, count);
  }
}

/*
 * Holds the two tabs of the bell event, draws and ticket packs, and gathers their red dots for the
 * event frame. Both tabs get this manager as their master, which is how the draw page reaches the
 * packs: it calls `openGift` and checks whether they are shut.
 */
import type { TipConfig } from '#game';
import { ActFrameManager, ActivityType, BtnID, ownDots } from '#game';
import { xianshizhuUI } from '#views';
import { OptionSummonAct } from './OptionSummonAct';
import { OptionSummonBaseGift } from './OptionSummonBaseGift';

const TYPE = ActivityType.OPTION_SUMMON;
const POOL = 41;
const DRAW = 42;
const GIFTS = 43;

/** The bell that brings a hero of the player's choice, and packs for it. */
export class OptionSummonNewManager extends ActFrameManager<xianshizhuUI> {
  readonly MainID: readonly number[] = [TYPE];
  readonly ButtonID = BtnID.OPTION_SUMMON;
  readonly RdType = 337;
  readonly _optionSummonAct: OptionSummonAct;
  readonly _optionalBaseGift: OptionSummonBaseGift;

  constructor() {
    super(xianshizhuUI);
    this._optionSummonAct = new OptionSummonAct(TYPE, DRAW, this);
    this._optionalBaseGift = new OptionSummonBaseGift(TYPE, GIFTS, this);
  }

  /** Draws that can still be paid in jade today. */
  get YBTimes(): number {
    return this._optionSummonAct.YBTimes;
  }

  openGift(): void {
    this.jumpToBottomView(TYPE, GIFTS);
  }

  override get tipConfig(): TipConfig {
    const draws = this._optionSummonAct.red;
    // The pool's entry carries the same dot as the draw tab, matching what `WishTab` reports for
    // both sub types.
    return ownDots(TYPE, false, [
      [DRAW, draws, false],
      [POOL, draws, false],
      [GIFTS, this._optionalBaseGift.tip, false],
    ]);
  }
}

/*
 * Adds the corridor's dots and rules to the common reward pass. checkTip works out three separate
 * things, a reward that is due, the limited shop's dot and the first visit of the day, and spreads
 * them over the dots; AbysmManager calls it after each sync and on opening.
 */
import type { PointerInput } from '#engine';
import { localStore } from '#engine';
import {
  IntroPanel,
  MyLogicData,
  neighboursOf,
  RDBinder,
  RDType,
  RewardNonActivityBaseManager,
  RewardType,
  SysRef,
} from '#game';
import { zhanling8UI } from '#views';
import { seenKey } from './AbysmManager';
import { ABYSM_FUNCTION } from './abysmRules';

const ENTRY = 194_000;
const PASS = 438;
const RULES = 1427; // 1. 在渊廊里每打赢一战都有积分，积分够了就能领奖。 2. 战令跟着渊廊走：这一…

const neighbours = neighboursOf<{ readonly limitedShop?: { getRed(funId: number): boolean } }>();

/** The reward pass of the corridor. */
export class AbysmRewardManager extends RewardNonActivityBaseManager {
  static override readonly FUN_ID = ABYSM_FUNCTION;

  constructor() {
    super(RewardType.ABYSM, zhanling8UI);
  }

  /** Whether something can be claimed while the corridor is open to the player. */
  override checkTip(): boolean {
    const isOpen = SysRef.funcopenManager.sysAvailable(ABYSM_FUNCTION);
    super.checkTip();
    const isDue = this.tip && isOpen;
    // Holds until AbysmManager stores today's date on opening, and ends with the checkTip that
    // follows there. The day is made a string to compare it with the stored one.
    const isFirst = localStore.get(seenKey()) !== `${MyLogicData.data.curTimeMD}`;
    const limited = neighbours.limitedShop?.getRed(ABYSM_FUNCTION) ?? false;
    RDBinder.sendTip(this, RDType.ABYSM_LIMITED, limited);
    RDBinder.sendTip(this, ENTRY, isDue || limited);
    RDBinder.invite(this, ENTRY, isOpen && isFirst);
    for (const dot of [PASS, RDType.ABYSM_PASS]) RDBinder.sendTip(this, dot, isDue);
    // The limited shop lights the entrance but isn't part of the answer.
    return isDue;
  }

  override renderView(): void {
    super.renderView();
    this._ui.btnIntro.visible = true;
  }

  protected override mouse_click(event: PointerInput): void {
    super.mouse_click(event);
    if (event.target === this._ui.btnIntro) IntroPanel.getMe().showIntro(RULES);
  }
}

/*
 * Holds three chains of packs in one window, all under the same activity type and told apart by
 * their sub-type. Each chain knows this frame as its master, and the frame gathers their red dots.
 */
import type { TipConfig } from '#game';
import { ActFrameManager, ActivityType, BtnID, NewSerType, ownDots, RDType } from '#game';
import { xianshizhuUI } from '#views';
import { KeepSpendingManager } from './KeepSpendingManager';

const TYPE = ActivityType.LIANSUOLIBAO;

/** Three chains of packs. */
export class KeepSpendingAct extends ActFrameManager<xianshizhuUI> {
  readonly MainID = [TYPE];
  readonly ButtonID = BtnID.LIANSUOLIBAO;
  readonly RdType = RDType.LIANSUOLIBAO;
  private readonly _chains: readonly KeepSpendingManager[];

  constructor() {
    super(xianshizhuUI);
    const { LIANSUOLIBAO, LIANSUOLIBAO2, LIANSUOLIBAO3 } = NewSerType;
    this._chains = [LIANSUOLIBAO, LIANSUOLIBAO2, LIANSUOLIBAO3].map(
      (subType) => new KeepSpendingManager(TYPE, subType, this),
    );
  }

  /** The chain of an entry, by its row. */
  getArrMaster(subId: string): KeepSpendingManager | null {
    // '686' has index 1 and gives the second chain; an unknown row gives -1, hence null. The ids
    // must keep the order of _chains.
    return this._chains[['685', '686', '687'].indexOf(subId)] ?? null;
  }

  override get tipConfig(): TipConfig {
    // The fallback covers a read before the constructor has filled _chains.
    const tabs = (this._chains ?? []).map((chain) => [chain.SUB_TYPE, chain.getRed(), false] as const);
    return ownDots(TYPE, true, tabs);
  }
}

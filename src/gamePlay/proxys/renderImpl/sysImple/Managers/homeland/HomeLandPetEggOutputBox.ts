import { Box } from '#engine';
import { StrTools, UITools, UtilTool } from '#game';

/** How often an egg of a quality comes; rates are shares of 1. */
export interface EggChance {
  readonly quality: number;
  /** The building is high enough for it. */
  readonly isUnlock: boolean;
  /** With the pets that help. */
  readonly realRate: number;
  /** Without them. */
  readonly baseRate: number;
  /** What they add. */
  readonly gapRate: number;
}

const LOCKED = 962; // 未激活
const ACTIVE = '#EDEEF0';
const INACTIVE = '#969696';
const percent = (rate: number): string => `${UtilTool.roundToDecimal(rate * 100, 1)}%`;

/** A row of the nest's chances. */
export class HomeLandPetEggOutputBox extends Box<EggChance> {
  override set dataSource(chance: EggChance) {
    super.dataSource = chance;
    if (!chance) return;
    const { baseRate, gapRate, isUnlock, quality, realRate } = chance;
    for (const node of [this.nodes.boxQualityDi, this.nodes.boxEggName])
      UITools.showViewSwitcherByName(node, `${quality}`);
    const real = this.nodes.realRate;
    real.text = isUnlock ? percent(realRate) : StrTools.getLocalText(LOCKED);
    real.color = isUnlock && realRate > 0 ? ACTIVE : INACTIVE;
    this.nodes.baseRate.text = percent(baseRate);
    this.nodes.gap.text = gapRate > 0 ? '+' : '-';
    this.nodes.gapRate.text = percent(Math.abs(gapRate));
    const differs = isUnlock && realRate !== 0 && gapRate !== 0;
    for (const node of [this.nodes.emo1, this.nodes.baseRate, this.nodes.gap, this.nodes.gapRate, this.nodes.emo2])
      node.visible = differs;
  }
}

import { Box, Label } from '#engine';
import { StrTools, UITools, UtilTool } from '#game';

/** How often an egg of a quality comes; rates are shares of 1. */
export interface EggChance {
  readonly quality: number;
  /** The building is high enough for it. */
  readonly isUnlock: boolean;
  /** With those who help, */
  readonly realRate: number;
  /** without them, */
  readonly baseRate: number;
  /** and the difference. */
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
    for (const box of ['boxQualityDi', 'boxEggName'])
      UITools.showViewSwitcherByName(this.getChildByName(box), `${quality}`);
    const real = this._label('realRate');
    real.text = isUnlock ? percent(realRate) : StrTools.getLocalText(LOCKED);
    real.color = isUnlock && realRate > 0 ? ACTIVE : INACTIVE;
    this._label('baseRate').text = percent(baseRate);
    this._label('gap').text = gapRate > 0 ? '+' : '-';
    this._label('gapRate').text = percent(Math.abs(gapRate));
    const differs = isUnlock && realRate !== 0 && gapRate !== 0;
    for (const part of ['emo1', 'baseRate', 'gap', 'gapRate', 'emo2']) this._label(part).visible = differs;
  }

  private _label(name: string): Label {
    return this.getChildByName(name, Label)!;
  }
}

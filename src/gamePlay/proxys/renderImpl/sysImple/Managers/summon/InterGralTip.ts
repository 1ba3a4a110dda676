import type { ItemEntry } from '#game';
import { StrTools, TipsBase } from '#game';
import { zhaohuan4UI } from '#views';

interface Prizes {
  /** What the title is about. */
  readonly index: number;
  readonly tips: readonly ItemEntry[];
}

const TITLES: Readonly<Record<number, number>> = {
  0: 2449, // 初鸣可得英雄
  1: 2450, // 长鸣可得英雄
  3: 2451, // 愿力可得英雄
  4: 2452, // 心愿鸣钟可得英雄
};

/** Lists what a pool can give. */
export class InterGralTip extends TipsBase<zhaohuan4UI, Prizes> {
  constructor() {
    super(zhaohuan4UI);
  }

  protected override renderInfo(): void {
    const { index, tips } = this._info;
    const { labTitle, listStar5 } = this._ui;
    labTitle.text = StrTools.getLocalText(TITLES[index] ?? TITLES[3]);
    listStar5.array = [...tips];
  }
}

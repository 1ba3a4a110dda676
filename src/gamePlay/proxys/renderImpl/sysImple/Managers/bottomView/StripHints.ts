import type { Holds, Sprite } from '#engine';
import type { bottomViewUI } from '#views';
import { RDBinder } from '../../RDBinder';
import type { BottomViewSubInfoData } from './BottomViewSubInfoData';

/** Arrows at both ends of a strip of tabs, while there are more. Each has a dot when something waits to be claimed in one of these. */
export class StripHints {
  constructor(private readonly _ui: bottomViewUI) {
    const { btnNext, btnPrev, zhujiemianTab: strip } = _ui;
    for (const each of [strip, strip.scrollBar]) each.on('change', this, this.refresh);
    btnPrev.on('click', this, () => strip.scrollTo(Math.max(0, this._seen.first - 3), 200));
    btnNext.on('click', this, () => strip.scrollTo(this._seen.first + 3, 200));
  }

  refresh(): void {
    const { btnNext, btnPrev, zhujiemianTab: strip } = this._ui;
    const { first, last } = this._seen;
    const show = (
      arrow: Sprite & Holds<{ readonly dot: Sprite }>,
      isThere: boolean,
      from: number,
      to?: number,
    ): void => {
      arrow.visible = isThere;
      const hidden = strip.array.slice(from, to);
      arrow.nodes.dot.visible = hidden.some(({ info }) => RDBinder.isWaiting(info.redType) && !info.isLocked);
    };
    show(btnPrev, strip.scrollBar.value > strip.scrollBar.min, 0, first);
    show(btnNext, strip.scrollBar.value < strip.scrollBar.max, last + 1);
  }

  /** Brings a tab into sight. */
  reveal(index: number): void {
    if (index >= 0 && !this._sees(index)) this._ui.zhujiemianTab.scrollTo(Math.max(0, index - 2));
  }

  /** The player has opened this tab, and scrolled on to look for others. */
  isLeft(tab: BottomViewSubInfoData | null): boolean {
    const index = this._ui.zhujiemianTab.array.findIndex(({ info, selected }) => selected && info === tab);
    return index >= 0 && !this._sees(index);
  }

  private _sees(index: number): boolean {
    const { first, last } = this._seen;
    return index >= first && index <= last;
  }

  /** Tabs that are whole. */
  private get _seen(): { readonly first: number; readonly last: number } {
    const strip = this._ui.zhujiemianTab;
    const side = strip.cellTemplate?.props.width ?? 1;
    const { value } = strip.scrollBar;
    return { first: Math.ceil(value / side), last: Math.floor((value + strip.width) / side) - 1 };
  }
}

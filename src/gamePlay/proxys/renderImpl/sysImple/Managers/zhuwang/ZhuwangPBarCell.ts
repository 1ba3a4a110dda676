import { Box } from '#engine';
import { SysRef } from '#game';
import { urlOf } from './pictures';
import type { ZhuwangTpl } from './ZhuwangTpl';

interface Step {
  readonly tpl: ZhuwangTpl;
  readonly preTpl?: ZhuwangTpl;
  readonly nextTpl?: ZhuwangTpl;
}

/** A tier on the bar of the player's points, with half the way to its neighbours. */
export class ZhuwangPBarCell extends Box<Step> {
  protected override onAwake(): void {
    super.onAwake();
    this.nodes.imgIcon.on('click', this, () => {
      const { isScroll, rankId } = this.dataSource.tpl;
      if (isScroll) SysRef.zhuwang.listScrollToById(rankId);
    });
  }

  override set dataSource(step: Step) {
    super.dataSource = step;
    if (!step) return;
    const { nextTpl, preTpl, tpl } = step;
    const points = SysRef.zhuwang.Player.val;
    this.nodes.imgIcon.skin = urlOf(tpl.rankIcon);
    this.nodes.imgAv.visible = points >= tpl.rankPoints;
    // The way here counts only when it is whole.
    const up = preTpl ? share(points - preTpl.rankPoints, tpl.rankPoints - preTpl.rankPoints, true) : null;
    this._fill('Up', up && Math.floor(up));
    this._fill('Down', nextTpl ? share(points - tpl.rankPoints, nextTpl.rankPoints - tpl.rankPoints, false) : null);
  }

  /** Null for a half without a neighbour. */
  private _fill(half: 'Up' | 'Down', full: number | null): void {
    const bar = this.nodes[`img${half}Prog`];
    this.nodes[`img${half}Bg`].visible = bar.visible = full !== null;
    bar.scaleY = full ?? 0;
  }
}

/** How much of the first or second half of a way lies behind the player. */
function share(gone: number, way: number, isSecond: boolean): number {
  const half = way / 2;
  return Math.min(half, Math.max(0, isSecond ? gone - half : gone)) / half;
}

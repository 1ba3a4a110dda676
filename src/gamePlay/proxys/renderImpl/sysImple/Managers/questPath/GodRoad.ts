import { Box, Ease, Tween } from '#engine';
import { FeatureTool, ModelBox, StrTools } from '#game';
import type { MilestoneLine } from './questRules';

const STILL = 67366000; // 再走 &0& 步
const WORDS = '#EDEEF0';
const HOP = 300;
/** The player is in sight from the first step on. */
const LEFT = 64;

/** A way that leads to a god: a print lights up for each step, and at some of them something is found. */
export class GodRoad extends Box {
  private _steps = -1;

  protected override onAwake(): void {
    super.onAwake();
    this.nodes.player.getComponent(ModelBox).show(FeatureTool.myModelID);
  }

  show(steps: number, finds: readonly MilestoneLine[]): void {
    const { find0, find1, find2, find3, find4, find5, player, prints, sign } = this.nodes;
    for (const [i, find] of [find0, find1, find2, find3, find4, find5].entries())
      if (finds[i]) find.dataSource = finds[i];
    const marks = prints.children;
    for (const [i, print] of marks.entries()) print.visible = i < steps;
    const { x, y } = marks[Math.min(Math.max(steps, 1), marks.length) - 1];
    const place = { x: Math.max(x, LEFT), y: y + prints.y };
    if (this._steps >= 0 && steps > this._steps) Tween.to(player, place, HOP, { ease: Ease.cubicOut });
    else Object.assign(player, place);
    this._steps = steps;
    const next = finds.find(({ max }) => max > steps);
    sign.visible = !!next;
    if (!next) return;
    sign.nodes.labFar.innerHTML = StrTools.formatHTML(StrTools.getLocalText(STILL, [next.max - steps]), WORDS, 22);
    sign.nodes.labHint.text = next.tpl.desc.split('，').at(-1) ?? '';
  }
}

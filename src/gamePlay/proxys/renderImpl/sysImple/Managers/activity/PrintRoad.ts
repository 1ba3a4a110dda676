import type { Sprite } from '#engine';
import { Box, Tween } from '#engine';
import { ModelBox } from '#src/script/ModelBox';
import { whenSeen } from '../../whenSeen';
import { FeatureTool } from '../role/FeatureTool';

/** Ms in which a print lights up, and the player hops onto it. */
const HOP = 60;
/** How high they hop. */
const HIGH = 12;
/** The player is in sight from the first print on. */
const MARGIN = 64;
const WIDE = 750;

/** A way of prints that light up, with the player on the last of them. */
export class PrintRoad extends Box {
  private _lit = -1;
  /** How many will be. */
  private _goal = 0;

  protected override onAwake(): void {
    super.onAwake();
    this.nodes.player.getComponent(ModelBox).show(FeatureTool.myModelID);
  }

  /** How many prints are lit; in between the player is in the air. */
  get lit(): number {
    return this._lit;
  }
  set lit(lit: number) {
    this._lit = lit;
    const { player, prints } = this.nodes;
    const marks: readonly Sprite[] = prints.children;
    for (const [i, print] of marks.entries()) print.visible = i < Math.floor(lit);
    const at = Math.min(Math.max(lit, 1), marks.length) - 1;
    const from = marks[Math.floor(at)];
    const to = marks[Math.ceil(at)];
    const share = at % 1;
    player.x = Math.min(WIDE - MARGIN, Math.max(MARGIN, from.x + (to.x - from.x) * share));
    player.y = prints.y + from.y + (to.y - from.y) * share - Math.sin(Math.PI * share) * HIGH;
  }

  /** New ones light up one after the other; what was lit before the page opened burns already. */
  protected walk(prints: number): void {
    Tween.clearAll(this);
    this._goal = prints;
    if (this._lit < 0 || prints <= this._lit || !this.onStage) this.lit = prints;
    else whenSeen(this, () => this._hop());
  }

  private _hop(): void {
    const steps = this._goal - this._lit;
    if (steps > 0) Tween.to(this as { lit: number }, { lit: this._goal }, steps * HOP, { coverBefore: true });
  }
}

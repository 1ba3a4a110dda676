/*
 * Lets the player pick among five boxes until the picks are those of the condition. A tap changes
 * _chosen and then either wins or draws boxes and target slots anew from it.
 */
import { SendMsgTools } from '#game';
import { mini3UI } from '#views';
import { MiniGamePar } from './MiniGamePar';
import type { MiniGameTpl } from './MiniGameTpl';

/** Five things, of which only some will do. */
export class MiniGame3 extends MiniGamePar<mini3UI> {
  /**
   * Indexes of boxes; a Set keeps the order of the taps, in which the slots fill.
   */
  private readonly _chosen = new Set<number>();

  constructor() {
    super(mini3UI);
  }

  protected override initPanel(): void {
    super.initPanel();
    for (const [i, box] of this._boxes.entries()) box.on('click', this, () => this._choose(i));
  }

  private get _boxes() {
    const { box0, box1, box2, box3, box4 } = this._ui;
    return [box0, box1, box2, box3, box4];
  }

  protected initData({ bgRes }: MiniGameTpl): void {
    this._chosen.clear();
    this._ui.imgRes.skin = `ui/common/${bgRes}.webp`;
    this._render();
  }

  private _choose(index: number): void {
    const { condition = [] } = this._tpl ?? {};
    // delete is false for a box that wasn't chosen, so a second tap takes the choice back.
    if (!this._chosen.delete(index)) this._chosen.add(index);
    const isFull = this._chosen.size === condition.length;
    // Order doesn't count: for a condition of [0, 3], taps on 3 and 0 win, while 3 and 1 clear
    // both.
    if (isFull && condition.every((right) => this._chosen.has(right))) {
      this.chaSuc();
      return;
    }
    if (isFull) {
      SendMsgTools.message('里头有一样不对');
      this._chosen.clear();
    }
    this._render();
  }

  private _render(): void {
    const { condition = [], options = [] } = this._tpl ?? {};
    for (const [i, box] of this._boxes.entries()) {
      box.nodes.icon.resID = `${options[i]}.png`;
      box.nodes.chosen.visible = this._chosen.has(i);
    }
    const chosen = [...this._chosen];
    // One slot for each thing asked for; those without a pick yet stay empty.
    this._ui.listTarget.array = condition.map((_, i) => ({ icon: i in chosen ? `${options[chosen[i]]}.png` : '' }));
  }
}

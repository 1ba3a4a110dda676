import type { Sprite } from '#engine';
import { Component, Ease } from '#engine';
import { settle } from '#src/game/orv/render/settle';

/** Ms. */
const TIME = 360;
const SMALL = 0.3;

/** Something new grows into its place whenever its panel opens. */
export class Arrives extends Component<Sprite> {
  protected override onEnable(): void {
    settle(this.owner, SMALL, 0, Ease.backOut, TIME);
  }
}

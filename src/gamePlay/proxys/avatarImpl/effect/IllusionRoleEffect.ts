import { Sprite, Tween } from '#engine';
import type { ActorBase } from '../role/ActorBase';
import { Doll } from '../role/Doll';

/** What an actor leaves behind in a dash. Fades by itself. */
export class IllusionRoleEffect extends Sprite {
  constructor({ doll }: ActorBase) {
    super();
    const image = this.addChild(new Doll());
    const { pivotX, pivotY, clothsUnit } = doll;
    Object.assign(image, { pivotX, pivotY });
    if (clothsUnit) image.changeUnitSkin(0, clothsUnit.resID);
    this.alpha = 0.9;
    Tween.to(this, { alpha: 0.1 }, 2000, { complete: () => this.destroy() });
  }
}

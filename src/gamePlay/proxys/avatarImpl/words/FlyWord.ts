import { BitmapLabel } from '#engine';
import { single } from '#src/kelto/framework/single';

class LiveWords extends Set<FlyWord> {}

/** A word or number that rises from an actor, and goes by itself. */
export abstract class FlyWord extends BitmapLabel {
  constructor(text: string, font: string) {
    super();
    Object.assign(this, { text, font, anchorX: 0.5, anchorY: 0.5, mouseEnabled: false });
    single(LiveWords).add(this);
  }

  static clearAll(): void {
    for (const word of single(LiveWords)) word.destroy();
  }

  protected override onDestroy(): void {
    single(LiveWords).delete(this);
    super.onDestroy();
  }
}

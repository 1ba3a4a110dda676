import { EffectAnimation } from '../animation/EffectAnimation';
import type { Moving } from '../MapMoves';
import { MapMoves } from '../MapMoves';

/** An effect that moves on the map, as long as it shows. */
export abstract class MovableEffect extends EffectAnimation implements Moving {
  abstract move(elapsed: number): void;

  protected override stageChanged(): void {
    super.stageChanged();
    if (this.onStage) MapMoves.getMe().follow(this);
    else MapMoves.getMe().end(this);
  }
}

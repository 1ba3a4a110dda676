import { EffectAnimation } from '../animation/EffectAnimation';
import { splitEffectName } from '../publics/splitEffectName';

/** An effect of a map, by its cell. */
export interface MapEffectData {
  readonly tmpId: number;
  readonly x: number;
  readonly y: number;
  /** 2 bursts once. */
  readonly type: number;
  /** With its motion. */
  readonly effectId: string;
  /** 0 lies under everything, 1 stands among the roles, 2 is above all. */
  readonly hidePlayer: number;
}

/** Belongs to the map, and plays as long as one is near. */
export class MapEffect extends EffectAnimation {
  init({ effectId }: MapEffectData): void {
    const name = splitEffectName(effectId);
    if (!name) return;
    this.changeSkin(name.id, name.motion);
    this.play(0, true);
  }
}

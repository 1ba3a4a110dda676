import { SkEffect } from './SkEffect';

/** An effect that never shares its frames with others. */
export class SkRtEff extends SkEffect {
  constructor() {
    super(2);
  }
}

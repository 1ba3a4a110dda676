import { SimAPI } from '#src/simAPI/SimAPI';
import { SkEffect } from './SkEffect';

/** Poses a second that effects were drawn with: a blow for six shows a dozen at once. */
const DRAWN = 30;

/** An effect that keeps the pace of the battle. */
export class ComBatSkEffect extends SkEffect {
  constructor(aniMode: 0 | 2 = 0) {
    super(aniMode);
    this.timer = SimAPI.combatTimer;
    this.poseRate = DRAWN;
  }
}

import { SimAPI } from '../../../../simAPI/SimAPI';
import { SkEffect } from './SkEffect';

/** An effect that keeps the pace of the battle. */
export class ComBatSkEffect extends SkEffect {
  constructor(aniMode: 0 | 2 = 0) {
    super(aniMode);
    this.timer = SimAPI.combatTimer;
  }
}

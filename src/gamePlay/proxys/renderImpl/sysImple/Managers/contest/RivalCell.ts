import { Box } from '#engine';
import { getCurrencyStr } from '#src/game/orv/render/sysTools/utils/numberWords';
import type { Duelist } from './Duelist';
import { faceOf } from './Duelist';
import { powerColour } from './odds';

export interface Rival extends Duelist {
  /** The player's own power. */
  readonly against: number;
}

/** Somebody to challenge: a face with its power, green for the weaker, red for the stronger. */
export class RivalCell extends Box<Rival> {
  override set dataSource(rival: Rival) {
    super.dataSource = rival;
    if (!rival) return;
    this.nodes.imgHead.skin = faceOf(rival);
    this.nodes.labName.text = rival.name;
    const power = this.nodes.labPower;
    power.text = getCurrencyStr(rival.power);
    power.color = powerColour(rival.against, rival.power);
  }
}

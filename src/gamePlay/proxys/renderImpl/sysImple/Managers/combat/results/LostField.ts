import { Box, ColorFilter } from '#engine';
import { ModelBox } from '#src/script/ModelBox';
import type { FightRecord } from '../FightRecord';
import { strongestOf } from './strongestOf';

/** Whoever has won is ink and moonlight. */
const night = [new ColorFilter([0.24, 0.3, 0.08, 0, -6, 0.22, 0.32, 0.1, 0, 0, 0.2, 0.3, 0.2, 0, 32, 0, 0, 0, 1, 0])];

/** Both sides after a defeat: the strongest foe, and those who have met him. */
export class LostField extends Box<Pick<FightRecord, 'carobjs'>> {
  override set dataSource(record: Pick<FightRecord, 'carobjs'> | null) {
    super.dataSource = record;
    const { foe, own0, own1, own2 } = this.nodes;
    const ours = strongestOf(record, true);
    foe.filters = night;
    for (const [place, fighter] of [
      [foe, strongestOf(record, false)[0]],
      [own0, ours[0]],
      [own1, ours[1]],
      [own2, ours[2]],
    ] as const) {
      place.visible = !!fighter;
      if (!fighter) continue;
      const figure = place.getComponent(ModelBox);
      figure?.show(fighter.feature[0] ?? '');
      if (place !== foe) figure?.act('beaten');
    }
  }
}

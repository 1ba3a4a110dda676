import { Box, timer } from '#engine';
import { SysRef } from '#src/gamePlay/proxys/renderImpl/sysImple/SysRef';
import { ModelBox } from '#src/script/ModelBox';
import type { FightRecord } from '../FightRecord';
import { strongestOf } from './strongestOf';

/** The line-up that hunts. */
const MAIN = 0;
/** Ms from one hero to the next, and until they cheer: when the spoils come. */
const NEXT = 110;
const CHEER = 1000;

/** Who has won: the three strongest leap onto the field. */
export class WonField extends Box<Pick<FightRecord, 'carobjs'>> {
  override set dataSource(record: Pick<FightRecord, 'carobjs'> | null) {
    super.dataSource = record;
    const models = record
      ? strongestOf(record, true).map(({ feature }) => feature[0] ?? 0)
      : SysRef.cardFormatManager.getCardsOfType(MAIN).map(({ Tpl }) => Tpl?.sceneModel ?? 0);
    const { own0, own1, own2 } = this.nodes;
    for (const [i, place] of [own0, own1, own2].entries()) {
      timer.clearAll(place);
      place.visible = false;
      const figure = place.getComponent(ModelBox);
      if (i >= models.length || !figure) continue;
      figure.show(models[i]);
      const leap = (): void => {
        place.visible = true;
        figure.act('start');
      };
      timer.once(i * NEXT, place, leap);
      timer.once(CHEER + i * NEXT, place, () => figure.act('cast1'));
    }
  }
}

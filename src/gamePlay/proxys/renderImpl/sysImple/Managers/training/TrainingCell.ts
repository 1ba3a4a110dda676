/*
 * Turns a row of the mode table into what a door shows. Name, words, picture and gifts come from
 * the row; dot and today's count come from the training manager.
 */
import type { Door } from '#game';
import { ModeDoor, SysRef } from '#game';
import type { TrainingTpl } from './TrainingTpl';

/** The door to a mode of the field of trials. */
export class TrainingCell extends ModeDoor<TrainingTpl> {
  protected override doorOf({ bgRes, desc, funID, funName, rwdList }: TrainingTpl): Door {
    const { trainingManager } = SysRef;
    return {
      funID,
      picture: `ui/code/${bgRes}`,
      name: funName,
      words: desc,
      gifts: rwdList,
      dot: trainingManager.getRDType(funID),
      today: trainingManager.leftToday(funID),
    };
  }
}

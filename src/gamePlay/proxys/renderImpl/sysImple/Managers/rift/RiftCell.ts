import type { Door } from '#game';
import { ModeDoor, SysRef } from '#game';
import type { RiftTpl } from './RiftTpl';

/** The door to a secret realm. */
export class RiftCell extends ModeDoor<RiftTpl> {
  protected override doorOf({ bgRes, desc, funID, funName, rwdList }: RiftTpl): Door {
    const { trainingManager } = SysRef;
    return {
      funID,
      picture: `ui/code/${bgRes}`,
      name: funName,
      words: desc,
      gifts: rwdList,
      // Many realms have a door in the field of trials, too, and light both.
      dot: trainingManager.getRDType(funID) ?? funID * 1000,
      today: trainingManager.leftToday(funID),
    };
  }
}

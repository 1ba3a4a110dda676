import type { Door } from '#game';
import { ModeDoor, SysRef } from '#game';
import type { RiftTpl } from './RiftTpl';

/** The door to a secret realm. */
export class RiftCell extends ModeDoor<RiftTpl> {
  protected override doorOf({ bgRes, desc, funID, funName, rwdList }: RiftTpl): Door {
    const { riftManager, trainingManager } = SysRef;
    return {
      funID,
      picture: `ui/code/${bgRes}`,
      name: funName,
      words: desc,
      gifts: rwdList,
      dot: riftManager.dotOf(funID),
      today: trainingManager.leftToday(funID),
    };
  }
}

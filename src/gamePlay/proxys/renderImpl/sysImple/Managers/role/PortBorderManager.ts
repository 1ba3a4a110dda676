/*
 * Fills in what WearManager leaves open for portrait frames, with the worn one read from
 * FeatureTool and a choice sent as the setting headframeid.
 */
import { FeatureTool, SysRef, TplTable } from '#game';
import type { pbOwnedLook, pbOwnedLooks } from '#netData';
import { PortBorderTpl } from './PortBorderTpl';
import type { Wearable } from './WearManager';
import { WearManager } from './WearManager';

/** The page of portrait frames. */
export class PortBorderManager extends WearManager {
  constructor() {
    super(1, 'frame');
  }

  protected ownedIn({ frames }: pbOwnedLooks): readonly pbOwnedLook[] {
    return frames;
  }
  protected get rows(): readonly Wearable[] {
    // toSorted makes a new array, so the list that the table hands out keeps its order.
    return TplTable.getTbl(PortBorderTpl)
      .getFlattenList()
      .toSorted((a, b) => a.sortIndex - b.sortIndex);
  }
  protected get worn(): number {
    return FeatureTool.getMyCosBorderID();
  }
  protected wear(id: number): void {
    SysRef.roleInfoManager.changeSetting('headframeid', id);
  }
}

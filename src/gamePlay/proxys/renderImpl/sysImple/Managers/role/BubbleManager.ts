/*
 * Fills in what WearManager leaves open for chat bubbles: owned ones come from the server's
 * message, rows from the table, and a choice goes out as the setting chatframeid.
 */
import { RDBinder, RDType, SysRef, TplTable } from '#game';
import type { pbOwnedLook, pbOwnedLooks } from '#netData';
import { BubbleTpl } from './BubbleTpl';
import type { Wearable } from './WearManager';
import { WearManager } from './WearManager';

/** The page of chat bubbles. */
export class BubbleManager extends WearManager {
  constructor() {
    super(3, 'bubble');
  }

  protected ownedIn({ bubbles }: pbOwnedLooks): readonly pbOwnedLook[] {
    return bubbles;
  }
  protected get rows(): readonly Wearable[] {
    return TplTable.getTbl(BubbleTpl).getFlattenList();
  }
  protected get worn(): number {
    return SysRef.roleInfoManager.bubble;
  }
  protected wear(id: number): void {
    SysRef.roleInfoManager.changeSetting('chatframeid', id);
  }
  protected override hasNews(isOn: boolean): void {
    // One flag drives two marks; FeatureManager binds BUBBLE to its own bubble tip.
    RDBinder.invite(this, RDType.BUBBLE, isOn);
    RDBinder.invite(this, RDType.ROLE_FEATURE, isOn);
  }
}

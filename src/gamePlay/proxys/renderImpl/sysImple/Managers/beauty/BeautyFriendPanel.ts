/*
 * Shows the friends that a caller hands to showMe, those open to visits first. While the panel is
 * open, notice 28.29 makes it ask the server for the list again.
 */
import { ManagerBase, UIStage } from '#game';
import type { stRelationInfo } from '#netData';
import { meiren7UI } from '#views';
import { BeautyOper } from './beautyRules';

export interface BeautyFriend
  extends Pick<stRelationInfo, 'dwOnlyId' | 'szName' | 'headId' | 'nSex' | 'headFrameId' | 'headFrameEndTime'> {
  readonly lev: number;
  /** They can be visited. */
  readonly show: boolean;
}

/** Friends whose beauties can be visited. */
export class BeautyFriendPanel extends ManagerBase<meiren7UI> {
  private _friends: readonly BeautyFriend[] = [];

  constructor() {
    super(meiren7UI);
  }

  protected override initManager(): void {
    // Others are out today, and all can be visited again.
    this.followOpen({ '28.29': () => this.sendRpcNotice('2.136', { theoptype: BeautyOper.LIST }) });
  }

  showMe(arr: readonly BeautyFriend[] = []): void {
    this._friends = arr;
    // An open panel is drawn again in place; a closed one is drawn by afterOpen, after the friends
    // are stored.
    if (this.isOpen) this._render();
    else this.openMe();
  }

  protected override initPanel(): void {
    UIStage.getMe().setFree(this);
  }

  protected override afterOpen(): void {
    this._render();
  }

  private _render(): void {
    // True counts as 1, so visitable friends lead and equals keep their order; the caller's array
    // is left unsorted.
    this._ui.listFriend.array = this._friends.toSorted((a, b) => Number(b.show) - Number(a.show));
  }
}

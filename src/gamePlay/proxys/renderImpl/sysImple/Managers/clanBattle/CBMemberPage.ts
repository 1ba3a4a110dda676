import { Box } from '#engine';
import type { BattleMember, MemberPage } from './matchOf';
import { DOCKS } from './matchOf';

/** Some places of one side, one below the other. */
export class CBMemberPage extends Box<MemberPage> {
  override set dataSource(page: MemberPage) {
    super.dataSource = page;
    for (let i = 0; page && i < DOCKS; i++)
      (this.getChildByName(`boxDock${i}`) as Box<BattleMember | null>).dataSource = page[i] ?? null;
  }
}

import { Box } from '#engine';
import type { MemberPage } from './matchOf';
import { DOCKS } from './matchOf';

/** Some places of one side, one below the other. */
export class CBMemberPage extends Box<MemberPage> {
  override set dataSource(page: MemberPage) {
    super.dataSource = page;
    for (let i = 0; page && i < DOCKS; i++) this.nodes[`boxDock${i as 0}`].dataSource = page[i] ?? null;
  }
}

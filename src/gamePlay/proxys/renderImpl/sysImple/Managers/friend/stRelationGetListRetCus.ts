/*
 * Rewrites each szName of a friend list reply from the name and its dwOnlyId.
 */
import type { ICmdCustomizer } from '#game';
import { StrTools } from '#game';
import type { stRelationGetListRet } from '#netData';

/** Names with the marks of their servers. */
export class stRelationGetListRetCus implements ICmdCustomizer {
  customizeBody({ btType, friendlist }: stRelationGetListRet): stRelationGetListRet {
    // Spreading into new objects leaves the received entries as they were.
    const marked = friendlist.map((each) => ({ ...each, szName: StrTools.nameWithZone(each.szName, each.dwOnlyId) }));
    return { btType, friendlist: marked };
  }
}

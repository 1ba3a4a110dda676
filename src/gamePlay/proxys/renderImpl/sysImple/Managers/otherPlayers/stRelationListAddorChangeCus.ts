import type { ICmdCustomizer } from '#game';
import { StrTools } from '#game';
import type { stRelationListAddorChange } from '#netData';

/** Friends of other servers are told apart by the mark of theirs. */
export class stRelationListAddorChangeCus implements ICmdCustomizer {
  customizeBody({ friendinfo }: stRelationListAddorChange): stRelationListAddorChange {
    if (!friendinfo) return { friendinfo };
    const { dwOnlyId, szName } = friendinfo;
    return { friendinfo: { ...friendinfo, szName: StrTools.nameWithZone(szName, dwOnlyId) } };
  }
}

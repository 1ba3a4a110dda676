import type { ICmdCustomizer } from '#game';
import type { stQueryViewRankPlayerEquipInfoRet } from '#netData';
import type { DisInfo } from './DisInfoCus';
import { DisInfoCus } from './DisInfoCus';

/** What the server shows of another player. */
export interface Observed {
  readonly errorcode: number;
  /** Null when there is nobody to show. */
  readonly displayInfo: DisInfo | null;
  readonly bOtherSvr: boolean;
}

export class ObsCus implements ICmdCustomizer {
  customizeBody({ errorcode, displayInfo, bOtherSvr }: stQueryViewRankPlayerEquipInfoRet): Observed {
    return { errorcode, displayInfo: displayInfo && new DisInfoCus().customizeBody(displayInfo), bOtherSvr };
  }
}

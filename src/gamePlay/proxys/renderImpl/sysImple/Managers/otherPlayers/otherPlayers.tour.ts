import { SysRef } from '#game';

export default { PartnerPanel: () => SysRef.othersManager.reqTargetInfo(2_000_001) };

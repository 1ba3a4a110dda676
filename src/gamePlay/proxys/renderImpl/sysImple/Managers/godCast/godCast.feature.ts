import { feature } from '#game';
import { GCSOperCus } from './GCSOperCus';
import { GodCastLeftField } from './GodCastLeftField';
import { GodCastRightField } from './GodCastRightField';
import { GodCastStage } from './GodCastStage';
import { GodCastSupport } from './GodCastSupport';
import { GodCastSupportFormatManager } from './GodCastSupportFormatManager';
import { SG_GodCastField } from './SG_GodCastField';
import { SG_GodCastManager } from './SG_GodCastManager';
import { XianTuPrivilege } from './XianTuPrivilege';

/** Battles: the divine pillar (天柱), floor after floor, where nobody fights twice on the same one; heroes of guild mates help. */
export default feature({
  managers: {
    godCastSupport: GodCastSupport,
    godCastSupportFormatManager: GodCastSupportFormatManager,
    xianTuPrivilege: XianTuPrivilege,
    sg_godCastManager: SG_GodCastManager,
    sg_godCastField: SG_GodCastField,
    godCastStage: GodCastStage,
    godCastLeftField: GodCastLeftField,
    godCastRightField: GodCastRightField,
  },
  decoders: { '30.18': GCSOperCus },
});

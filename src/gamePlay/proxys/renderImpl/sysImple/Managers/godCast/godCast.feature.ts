import { feature } from '#game';
import { GCSOperCus } from './GCSOperCus';
import { GodCastSupport } from './GodCastSupport';
import { GodCastSupportFormatManager } from './GodCastSupportFormatManager';
import { SG_GodCastField } from './SG_GodCastField';
import { SG_GodCastManager } from './SG_GodCastManager';
import { XianTuPrivilege } from './XianTuPrivilege';

export default feature({
  managers: {
    ...{ godCastSupport: GodCastSupport, godCastSupportFormatManager: GodCastSupportFormatManager },
    ...{ xianTuPrivilege: XianTuPrivilege, sg_godCastManager: SG_GodCastManager, sg_godCastField: SG_GodCastField },
  },
  decoders: { '30.18': GCSOperCus },
});

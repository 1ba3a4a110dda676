import { feature } from '#game';
import { GCSOperCus } from './GCSOperCus';
import { GodCastSupport } from './GodCastSupport';
import { GodCastSupportFormatManager } from './GodCastSupportFormatManager';

export default feature({
  managers: { godCastSupport: GodCastSupport, godCastSupportFormatManager: GodCastSupportFormatManager },
  decoders: { '30.18': GCSOperCus },
});

import { feature } from '#game';
import { FoughtCus } from './FoughtCus';
import { ZhuwangField } from './ZhuwangField';
import { ZhuwangManager } from './ZhuwangManager';

export default feature({
  managers: { zhuwang: ZhuwangManager, zhuwangField: ZhuwangField },
  decoders: { '65.4': FoughtCus },
});

import { feature } from '#game';
import { FoughtCus } from './FoughtCus';
import { ZhuwangDefaultNameTip } from './ZhuwangDefaultNameTip';
import { ZhuwangField } from './ZhuwangField';
import { ZhuwangManager } from './ZhuwangManager';

export default feature({
  managers: { zhuwang: ZhuwangManager, zhuwangDefaultNameTip: ZhuwangDefaultNameTip, zhuwangField: ZhuwangField },
  decoders: { '65.4': FoughtCus },
});

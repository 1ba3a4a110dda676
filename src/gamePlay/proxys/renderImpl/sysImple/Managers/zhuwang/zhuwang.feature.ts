import { feature } from '#game';
import { FoughtCus } from './FoughtCus';
import { ZhuwangDefaultNameTip } from './ZhuwangDefaultNameTip';
import { ZhuwangField } from './ZhuwangField';
import { ZhuwangManager } from './ZhuwangManager';

/** Contests: an arena (同律台) in which all heroes are lent and tuned alike: only who stands where decides. */
export default feature({
  managers: { zhuwang: ZhuwangManager, zhuwangDefaultNameTip: ZhuwangDefaultNameTip, zhuwangField: ZhuwangField },
  decoders: { '65.4': FoughtCus },
});

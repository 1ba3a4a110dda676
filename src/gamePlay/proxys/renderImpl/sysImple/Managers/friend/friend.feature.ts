import { feature } from '#game';
import { FriendManager } from './FriendManager';
import { stRelationGetListRetCus } from './stRelationGetListRetCus';

export default feature({
  managers: { friendManager: FriendManager },
  decoders: { '10.2': stRelationGetListRetCus },
});

import { feature } from '#game';
import { FriendManager } from './FriendManager';
import { stRelationGetListRetCus } from './stRelationGetListRetCus';

/** Friends: friends (道友), requests, gifts among them, and those whom the player avoids. */
export default feature({
  managers: { friendManager: FriendManager },
  decoders: { '10.2': stRelationGetListRetCus },
});

import { feature } from '#game';
import { RoleInfoManager } from './RoleInfoManager';

export default feature({
  managers: { roleInfoManager: RoleInfoManager },
  redDots: ['ROLE_FEATURE'],
});

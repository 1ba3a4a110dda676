import { feature } from '#game';
import { PetManager } from './PetManager';
import { PetRelationManager } from './PetRelationManager';

export default feature({
  managers: { pet: PetManager, petRelation: PetRelationManager },
  redDots: ['PETBTN_TIP'],
});

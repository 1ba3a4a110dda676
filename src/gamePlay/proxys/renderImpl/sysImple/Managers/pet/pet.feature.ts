import { feature } from '#game';
import { PetActSuccess } from './PetActSuccess';
import { PetChangeTips } from './PetChangeTips';
import { PetManager } from './PetManager';
import { PetRelationManager } from './PetRelationManager';

/** Home: pets (灵宠), who go with heroes, rise by stars and have bonds. */
export default feature({
  managers: {
    pet: PetManager,
    petRelation: PetRelationManager,
    petChangeTips: PetChangeTips,
    petActSuccess: PetActSuccess,
  },
  pages: { manHuangZhiDiManager: [{ manager: PetManager, tab: 1, label: '灵宠', funId: 123, dot: 'PETBTN_TIP' }] },
  redDots: ['PETBTN_TIP', 'PETSTARMAP_TIP'],
});

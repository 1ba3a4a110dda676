import { feature } from '#game';
import { PetConstellationManager } from './PetConstellationManager';
import { PetStarMapManager } from './PetStarMapManager';

/** Home: star maps of pets (星图), with constellations to wear. */
export default feature({
  managers: { petStarMapManager: PetStarMapManager, petConstellationManager: PetConstellationManager },
  redDots: [
    ...(['PETSTARMAPUPLV_TIP', 'PETSTARMAPUNLOCK_TIP', 'PETSTARMAP1_TIP', 'PETCONS_TIP'] as const),
    ...(['PETCONSACTTIPS_TIP', 'PETCONSUPTIPS_TIP', 'PETCONSREFINETIPS_TIP'] as const),
  ],
});

import { feature } from '#game';
import { ObsCus } from './ObsCus';
import { PlayerInterMenu } from './PlayerInterMenu';

export default feature({
  managers: { playerInter: PlayerInterMenu },
  decoders: { '2.17': ObsCus },
});

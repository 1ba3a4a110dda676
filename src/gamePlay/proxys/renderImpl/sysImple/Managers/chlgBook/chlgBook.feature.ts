import { feature } from '#game';
import { ChlgBookField } from './ChlgBookField';
import { ChlgBookManager } from './ChlgBookManager';
import { ChlgBookRecsTip } from './ChlgBookRecsTip';

/** Battles: a pass (过关斩将) with gate after gate, whose bosses are beaten in their order. */
export default feature({
  managers: {
    chlgBookManager: ChlgBookManager,
    chlgBookField: ChlgBookField,
    chlgBookRecsTip: ChlgBookRecsTip,
  },
});

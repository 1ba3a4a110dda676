import { feature } from '#game';
import { ChlgBookField } from './ChlgBookField';
import { ChlgBookManager } from './ChlgBookManager';
import { ChlgBookRecsTip } from './ChlgBookRecsTip';

export default feature({
  managers: {
    chlgBookManager: ChlgBookManager,
    chlgBookField: ChlgBookField,
    chlgBookRecsTip: ChlgBookRecsTip,
  },
});

import { TierEnd } from '#kit';

/** How a fight on the ladder ended, and what has become of the tier. */
export default <TierEnd />;

import { TierEnd } from '#kit';

/** How a match ended, and what has become of the grade. */
export default <TierEnd />;

import { TierEnd } from '#kit';

/** How a match of two teams ended, and what has become of the tier. */
export default <TierEnd bar="进度" />;

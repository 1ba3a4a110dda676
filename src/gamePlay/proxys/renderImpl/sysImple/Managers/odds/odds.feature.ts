import { feature } from '#game';

/** Draws: the page with the odds, one for all draws that cost something. */
export default feature({});

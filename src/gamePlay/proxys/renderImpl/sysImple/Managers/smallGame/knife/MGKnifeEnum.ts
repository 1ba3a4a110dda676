/** How clashes feel; the debug inputs change the first two. */
export const MGKnifeEnum = {
  /** Pixels that those who clash are thrown back. */
  BACKWAY: 46,
  /** Frames until knives cut again after a clash or a hit, and until bodies and rings touch again. */
  DELAY_FRAME: 9,
  DELAY_FRAME1: 15,
};

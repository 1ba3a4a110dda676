/** Notices of antiques within the client. */
export interface ChipNotices {
  /** Some came, went or were changed. */
  antiquesChanged: null;
}

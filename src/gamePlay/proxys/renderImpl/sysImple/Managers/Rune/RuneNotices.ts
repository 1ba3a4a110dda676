/** Notices of runes within the client. */
export interface RuneNotices {
  /** Some came, went or were changed. */
  runesChanged: null;
}

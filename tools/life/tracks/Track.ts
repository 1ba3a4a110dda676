/** Something that makes heroes stronger beside their own levels, ranks and stars. */
export interface Track {
  /** As far as it goes with what there is. */
  grow(): void;
}

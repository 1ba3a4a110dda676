/** The relic of each line-up, 0 for none: the server doesn't keep them. All editors share it. */
export class CarriedRelics {
  readonly of: Record<number, number> = {};
}

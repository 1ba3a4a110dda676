type Body = 'player' | 'fightNpc' | 'bossNpc' | 'ordinaryNpc';
export type Mark = Body | 'staticItem' | 'knife' | 'characterFight' | 'characterPick' | 'item';

const bodies: readonly Mark[] = ['player', 'fightNpc', 'bossNpc', 'ordinaryNpc'];
export const isBody = (mark: Mark): boolean => bodies.includes(mark);

let last = 0;

/** A circle on the field, and whose it is. With a radius of 0 it touches nothing. */
export class Collider<T = unknown> {
  readonly id = ++last;
  x = 0;
  y = 0;

  constructor(
    readonly label: Mark,
    readonly owner: T,
    public radius: number,
  ) {}
}

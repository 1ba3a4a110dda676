import type { Player } from '../Player';

const HOUR = 3600;
/** Of eight hours a robot is there for three. */
const ROUND = 8;
const PRESENT = 3;

/** When a robot was last there; now for those who still are. */
export function robotSeen(id: Player['id'], now: number): number {
  const hour = Math.floor(now / HOUR);
  const away = (hour + Number(id) * 5) % ROUND;
  return away < PRESENT ? now : (hour - away + PRESENT) * HOUR;
}

import type { Sends } from '#netData';
import { rests } from '#netData';
import type { Answers, Gate } from '../Answers';
import { isUnlocked } from '../modes/isUnlocked';
import type { Player } from '../Player';

/** What must be open for a request to a sample; null when nothing must. Who only asks how things stand is always told. */
export function gateOf({ opensWith }: Answers, cmd: keyof Sends): Gate | null {
  if (opensWith === undefined || !(cmd in rests)) return null;
  return isGate(opensWith) ? opensWith : (opensWith[cmd] ?? null);
}

export function isOpen(player: Player, gate: Gate): boolean {
  if (typeof gate === 'number') return isUnlocked(player, gate);
  return 'isSeen' in gate ? gate.isSeen : gate.some((one) => isOpen(player, one));
}

const isGate = (gate: NonNullable<Answers['opensWith']>): gate is Gate =>
  typeof gate === 'number' || Array.isArray(gate) || 'isSeen' in gate;

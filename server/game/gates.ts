import type { Asked } from '#game';
import type { Sends } from '#netData';
import { rests } from '#netData';
import type { Answers, Gate } from '../Answers';
import { isUnlocked } from '../modes/isUnlocked';
import type { Player } from '../Player';

type Need<K extends keyof Sends> = Gate | ((asked: Asked<K>) => Gate | null);

/** What is still closed of all that a request needs beside its feature. */
export function lackedBy<K extends keyof Sends>(
  player: Player,
  answers: readonly Answers[],
  cmd: K,
  asked: Asked<K>,
): Gate | undefined {
  const needs = answers.map((sample) => {
    const need = sample.needs?.[cmd] as Need<K> | undefined;
    return typeof need === 'function' ? need(asked) : need;
  });
  return needs.find((need): need is Gate => need != null && !isOpen(player, need));
}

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

import type { Rules } from '../server/game/Rules';

export function readFile(path: string): ArrayBuffer | null;
export function readRules(): Rules;

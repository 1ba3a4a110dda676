import type { Rules } from '#server/game/Rules';

export function readFile(path: string): ArrayBuffer | null;
export function readPage(name: string): string;
export function readRules(): Rules;

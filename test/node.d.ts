import type { ReadTable } from '../server/game/Goods';

export function readFile(path: string): ArrayBuffer | null;
export function tableReader(): ReadTable;
export function readSchemas(): string[];

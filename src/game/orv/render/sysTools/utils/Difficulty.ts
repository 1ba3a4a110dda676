import { getLocalText } from './localText';

const eLevel = { simple: 0, normal: 1, hard: 2, nightmare: 3, chaos: 4 } as const;
const NAMES = [303, 194, 302, 304, 305]; // 简单、普通、困难、噩梦、混沌

export class Difficulty {
  static readonly eLevel = eLevel;

  static getString(level: number): string {
    return NAMES[level] ? getLocalText(NAMES[level]) : '';
  }
}

import type { CardFormatManager } from './CardFormatManager';

/** The editor that opened last: the loadout of arts works for it. */
export class OpenEditor {
  manager: CardFormatManager | null = null;
}

import { ResLoader } from '#src/game/resource/loader/ResLoader';

/** A picture of the arena, as its tables name them. */
export const urlOf = (file: string): string => ResLoader.getFullResUrl('uiOvBase', file) ?? '';

import { ResLoader } from '#src/game/resource/loader/ResLoader';

/** The path of a picture that code names: "sbtn_red.png". */
export const codeSkin = (file: string): string => ResLoader.getFullResUrl('uiOvCode', file) ?? '';

const SVIP = 10;

/** "V10"; levels above that have a name of their own, from "SV1" on. */
export const vipText = (level: number): string => (level > SVIP ? `SV${level - SVIP}` : `V${level}`);

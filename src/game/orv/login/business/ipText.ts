/** 0x7F000001 is "127.0.0.1". */
export const ipText = (ip: number): string => [24, 16, 8, 0].map((shift) => (ip >>> shift) & 255).join('.');

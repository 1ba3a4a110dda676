const encoder = new TextEncoder();
const decoder = new TextDecoder();

/** Many messages carry names and sentences as UTF-8. */
export const toBytes = (text = ''): Uint8Array => encoder.encode(text);

export const fromBytes = (bytes?: Uint8Array): string => decoder.decode(bytes);

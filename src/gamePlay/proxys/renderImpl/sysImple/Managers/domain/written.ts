const decoder = new TextDecoder();

/** Names come as bytes. */
export const written = (name: Uint8Array): string => decoder.decode(name);

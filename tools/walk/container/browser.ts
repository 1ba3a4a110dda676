/** What the container itself needs of the browser: it is taken away from the game. */
export const browser = {
  createImageBitmap: createImageBitmap.bind(globalThis),
  fetch: fetch.bind(globalThis),
  AbortController,
  FontFace,
  OffscreenCanvas,
  WebSocket,
  Worker,
  Blob,
};

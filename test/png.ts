/** The head of a picture, which tells its size; nothing is drawn of it. */
export function png(width: number, height = width): ArrayBuffer {
  const view = new DataView(new ArrayBuffer(40));
  view.setUint32(0, 0x89504e47);
  view.setUint32(16, width);
  view.setUint32(20, height);
  return view.buffer;
}

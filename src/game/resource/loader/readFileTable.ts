const MAGIC = 0xffeeddcc;
const FORMAT = 1;
/** Stands where the entries would begin, when the build's id comes first. */
const WITH_ID = 0x00ffffff;
const ID_START = 16;
const ID_LENGTH = 32;

/** Bytes for each file. */
const ENTRY = 8;

/** The part with an entry for each listed file, in the order of the list. Throws when the table is none, or of another build. */
export function readFileTable(bytes: ArrayBuffer, assetsId: string): DataView {
  const view = new DataView(bytes);
  const word = (at: number): number => (at + 4 <= view.byteLength ? view.getUint32(at, true) : 0);
  if (word(0) !== MAGIC || word(4) !== FORMAT) throw new Error(`dcc.bin file err!  v[0]:${word(0)}v[1]:${word(4)}`);
  let at = 8;
  if (word(at) === WITH_ID) {
    const id = String.fromCharCode(...new Uint8Array(bytes).subarray(ID_START, ID_START + ID_LENGTH));
    if (id !== assetsId) throw new Error(`资源版本号不匹配so=${id}netid=${assetsId}`);
    at = ID_START + ID_LENGTH;
  }
  return new DataView(bytes, at);
}

export const countEntries = (entries: DataView): number => Math.floor(entries.byteLength / ENTRY);

export const versionAt = (entries: DataView, place: number): string =>
  entries.getUint32(ENTRY * place, true).toString(16) + entries.getUint32(ENTRY * place + 4, true).toString(16);

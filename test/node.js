// All that the stories take from Node.
import { existsSync, readFileSync, writeFileSync } from 'node:fs';

export { readPage, readRules } from '#server/host/readSources';

const files = new Map();

const RESOURCES = '.cache/res';
/** Pictures that a story waits for: `drawOnDemand` draws these first. */
const WISHES = '.cache/wishes';
/** Ms that a picture may take to be drawn, with those before it. */
const PATIENCE = 300_000;

/** Null when there is no such file. They stay as they are while stories are played. */
export function readFile(path) {
  if (!files.has(path)) {
    if (!existsSync(path)) awaitDrawing(path);
    files.set(path, read(path));
  }
  return files.get(path);
}

/** The first tests begin while pictures are still drawn. All that will be there are listed. */
function awaitDrawing(path) {
  if (!path.startsWith(RESOURCES)) return;
  const all = readFileSync(`${RESOURCES}/update/allfiles.txt`, 'utf8').split('\r\n');
  if (!all.includes(path.slice(RESOURCES.length))) return;
  if (existsSync(WISHES)) writeFileSync(`${WISHES}/${encodeURIComponent(path)}`, '');
  const pause = new Int32Array(new SharedArrayBuffer(4));
  for (let waited = 0; !existsSync(path) && waited < PATIENCE; waited += 50) Atomics.wait(pause, 0, 0, 50);
}

function read(path) {
  try {
    const { buffer, byteOffset, byteLength } = readFileSync(path);
    return buffer.slice(byteOffset, byteOffset + byteLength);
  } catch {
    return null;
  }
}

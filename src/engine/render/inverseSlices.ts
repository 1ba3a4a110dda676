import type { Borders } from '../display/Brush';
import type { Shape } from '../display/Graphics';
import type { Texture } from '../load/Texture';

/** The middle of the picture keeps its size, in the middle of the area; its borders stretch to the edges. */
export function inverseSlices(
  texture: Texture,
  { top, right, bottom, left }: Borders,
  x: number,
  y: number,
  width: number,
  height: number,
): Shape[] {
  const columns = cuts(texture.width, left, right, width);
  const rows = cuts(texture.height, top, bottom, height);
  return rows.flatMap((row) =>
    columns.map((column): Shape => {
      const piece = texture.cut(column.from, row.from, column.size, row.size);
      return {
        kind: 'texture',
        texture: piece,
        x: x + column.at,
        y: y + row.at,
        width: column.room,
        height: row.room,
        rotation: 0,
      };
    }),
  );
}

interface Cut {
  from: number;
  size: number;
  at: number;
  room: number;
}

function cuts(size: number, near: number, far: number, room: number): Cut[] {
  const middle = size - near - far;
  const side = (room - middle) / 2;
  return [
    { from: 0, size: near, at: 0, room: side },
    { from: near, size: middle, at: side, room: middle },
    { from: size - far, size: far, at: side + middle, room: side },
  ].filter(({ size, room }) => size > 0 && room > 0);
}

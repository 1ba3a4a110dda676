import { EditorImg } from '#classes';
import type { Common } from '#kit';
import { CornerNumber, place } from '#kit';

const places = [0, 1, 2, 3, 4];

/** Stars of an art, over frames for those that can still come. */
export const ArtStars = ({ side = 26, ...props }: Common & { side?: number }) => (
  <box width={side * 5} height={side} {...props}>
    {places.map((i) => (
      <picture name={`empty${i + 1}`} skin="star-empty" {...place(i * side, 0, side, side)} />
    ))}
    {places.map((i) => (
      <picture name={`star${i + 1}`} skin="star" {...place(i * side, 0, side, side)} />
    ))}
  </box>
);

/** Its picture in the frame of its quality, with its stage. */
export const artFace = (x: number, y: number, side: number) => [
  <EditorImg name="quality" codeUI {...place(x, y, side, side)} />,
  <EditorImg name="icon" {...place(x + side * 0.1, y + side * 0.1, side * 0.8, side * 0.8)} />,
  <EditorImg name="iconSkill" {...place(x + side - 36, y - 6, 42, 42)} />,
  <box {...place(x, y, side, side)} mouseThrough>
    <picture name="actionNode" skin="star-red" {...place(4, 4, 26, 26)} visible={false} />
  </box>,
];
export { CornerNumber };

import { EditorImg } from '#classes';
import { place } from '#kit';
import { picture, Riddle } from './_riddle';

/** Taps change a picture. */
export default (
  <Riddle>
    <picture var="imgBg" {...picture} />
    <EditorImg var="imgRes" {...place(200, 322, 300, 300)} anchorX={0.5} anchorY={0.5} mouseEnabled />
  </Riddle>
);

import { EditorImg } from '#classes';
import { place } from '#kit';
import { picture, Riddle } from './_riddle';

/** Taps change a picture. */
export default (
  <Riddle>
    <picture var="imgBg" {...picture} />
    <EditorImg var="imgRes" {...place(200, 322, 300, 300)} mouseEnabled />
  </Riddle>
);

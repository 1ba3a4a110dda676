import { EditorImg } from '#classes';
import { place } from '#kit';
import { picture, Riddle } from './_riddle';

/** Something is to be wiped clean. */
export default (
  <Riddle>
    <picture var="imgBg" {...picture} />
    <EditorImg var="imgRole" {...place(170, 292, 360, 360)} />
    <box var="imgHuzi" {...place(112, 234, 476, 476)} mouseEnabled />
    <EditorImg var="imgRazor" {...place(540, 610, 96, 96)} mouseEnabled={false} />
  </Riddle>
);

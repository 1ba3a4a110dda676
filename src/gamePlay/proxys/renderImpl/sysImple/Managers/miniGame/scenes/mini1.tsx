import { EditorImg } from '#classes';
import { place } from '#kit';
import { picture, Riddle } from './_riddle';

/** Something is to be found. */
export default (
  <Riddle>
    <panel var="boxBg" {...picture} mouseEnabled>
      <picture var="imgBg" {...place(0, 0, 750, 1334)} mouseEnabled />
      <box var="boxClutter" {...place(0, 0, 580, 500)} mouseEnabled={false} />
      <EditorImg var="imgRes" {...place(0, 0, 50, 50)} mouseEnabled />
    </panel>
  </Riddle>
);

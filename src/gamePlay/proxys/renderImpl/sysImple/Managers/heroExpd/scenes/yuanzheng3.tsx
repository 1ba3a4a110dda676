import { place } from '#kit';
import { HealSheet } from './_heal';

/** A spring or an altar on the way. */
export default (
  <HealSheet title="歇脚" use="走过去">
    <picture var="imgIsle" {...place(74, 70, 200, 218)} />
    <label var="lblAltar" {...place(300, 116, 320, 50)} size="head" brush text="祭坛" />
    <label var="labRevive" {...place(300, 116, 320, 50)} size="head" brush text="灵泉" />
    <richText var="htmlDesc" {...place(300, 174, 330, 80)} wrap />
  </HealSheet>
);

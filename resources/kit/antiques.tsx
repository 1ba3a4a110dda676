import { ChipItemGrid, EditorImg } from '#classes';
import { Caption } from './basics';
import type { SceneElement } from './element';
import { ItemBox } from './lists';

/** An antique of a list, `side` wide: whom it is for above, who has it and its level below. */
export const antiqueCell = (side: number): SceneElement => (
  <ChipItemGrid width={side} height={side} mouseEnabled>
    <ItemBox name="ctn" side={side} />
    <picture name="camp" skin="camp-0" x={3} y={3} width={26} height={26} />
    <EditorImg name="job" x={side - 29} y={3} width={26} height={26} codeUI />
    <EditorImg name="face" x={4} y={side - 34} width={30} height={30} />
    <Caption name="level" right={7} bottom={4} width={50} height={24} size="second" textAlign="right" />
    <picture name="selectBox" skin="cell-selected" left={-8} right={-8} top={-8} bottom={-8} visible={false} />
  </ChipItemGrid>
);

import { EditorImg } from '#classes';
import type { Common, SceneElement } from '#kit';
import { Caption } from '#kit';

interface SkinCardProps extends Pick<Common, 'children'> {
  as: (props: Common) => SceneElement;
  /** What says that it is owned. */
  owned?: SceneElement;
}

/** A dress to choose. */
export const SkinCard = ({ as: Cell, owned, children }: SkinCardProps): SceneElement => (
  <Cell width={130} height={206} mouseEnabled>
    <picture skin="cell-empty" x={4} y={8} width={122} height={168} />
    <EditorImg name="icon" x={11} y={15} width={108} height={154} />
    <Caption name="labName" x={0} width={130} y={140} height={30} size="second" />
    <picture name="lock" skin="lock" x={84} y={10} width={40} height={40} />
    {owned}
    <label name="labState" x={0} width={130} y={178} height={26} size="note" bold textAlign="center" />
    <picture name="selectBox" skin="cell-selected" x={-4} y={0} width={138} height={184} visible={false} />
    {children}
  </Cell>
);

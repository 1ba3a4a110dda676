import type { Common, SceneElement } from '#kit';
import { Column, Row } from '#kit';

interface PersonProps {
  /** Runtime class of the cell. */
  as: (props: Common) => SceneElement;
  /** What can be done about them, at the right. */
  children: Common['children'];
  /** Field of a third line. */
  note?: string;
}

/** Another player in a list. A tap on the face tells more of them. */
export const Person = ({ as: Cell, children, note }: PersonProps): SceneElement => (
  <Cell flow="row" width={678} height={124} pad={[0, 20, 0, 12]} gap={16}>
    <picture free skin="row" left={0} right={0} top={0} bottom={0} />
    <box name="head" width={108} height={108} hitArea={[0, 0, 108, 108]}>
      <picture name="imgPort" x={11} y={11} width={86} height={86} />
      <picture name="imgBorder" skin="avatar-frame" x={0} y={0} width={108} height={108} />
    </box>
    <Column grow gap={4}>
      <label name="labName" size="name" bold />
      <Row gap={12}>
        <label name="labLev" width={64} size="second" tone="soft" />
        <label name="labCP" grow size="second" tone="soft" />
      </Row>
      {note && <label name={note} size="second" tone="soft" />}
    </Column>
    {children}
  </Cell>
);

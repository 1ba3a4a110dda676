import { EditorImg, PetConstellationDetailsBox, StarRow } from '#classes';
import { Button, place, Row, SmallSheet, whole } from '#kit';
import { Constellation } from './_constellation';

const wearer = (
  <PetConstellationDetailsBox width={678} height={124}>
    <picture skin="row" {...whole} />
    <box name="boxPet" {...place(16, 14, 96, 96)}>
      <picture skin="cell-empty" {...whole} />
      <EditorImg name="icon" {...place(8, 6, 80, 80)} />
      <StarRow name="star" centerX={0} y={70} width={20} height={20} />
    </box>
    <label name="labName" {...place(132, 40, 300, 44)} size="name" bold />
    <Button name="btnChange" small label="移来" x={520} y={26} width={140} />
  </PetConstellationDetailsBox>
);

/** Who gives up a constellation. */
export default (
  <SmallSheet title="移戴星宿" height={800}>
    <Row height={110} gap={20}>
      <Constellation var="boxXiuxiu" bare />
      <label var="labName" grow wrap />
    </Row>
    <box grow>
      <list var="listPet" cell={wearer} {...whole} scroll="vertical" gapY={10} />
      <label var="imgNil" {...whole} tone="off" textAlign="center" text="没有灵宠戴着它" />
    </box>
  </SmallSheet>
);

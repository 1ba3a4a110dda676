import { EditorImg, PetConstellationDetailsBox, StarRow } from '#classes';
import { Button, FullList, place, Row, SmallSheet, whole } from '#kit';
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
    <Button name="btnChange" kind="neutral" small label="移来" x={520} y={26} width={140} />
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
      <FullList empty="没有灵宠戴着它" emptyVar="imgNil" var="listPet" cell={wearer} {...whole} gapY={10} />
    </box>
  </SmallSheet>
);

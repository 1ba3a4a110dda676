import { AttrCell, CardGrid, EditorImg } from '#classes';
import { Button, FullList, ItemBox, place, Row, SmallSheet } from '#kit';

const hero = (
  <CardGrid width={118} height={150} mouseEnabled>
    <ItemBox name="ctn" side={118} />
    <picture name="selectBox" skin="cell-selected" x={-7} y={-7} width={132} height={132} visible={false} />
    <label name="labName" left={-4} right={-4} bottom={0} height={28} size="second" textAlign="center" />
  </CardGrid>
);
/** Somebody who may stand in the core. */
const core = (
  <box width={100} height={118}>
    <picture skin="cell-empty" {...place(6, 0, 88, 88)} />
    <EditorImg name="icon" {...place(13, 7, 74, 74)} />
    <label name="labText" {...place(0, 90, 100, 28)} size="second" textAlign="center" />
  </box>
);
const attr = (
  <AttrCell width={210} height={36}>
    <label name="labName" {...place(0, 0, 104, 36)} tone="soft" />
    <label name="labAttr" {...place(108, 0, 102, 36)} bold tone="gain" />
  </AttrCell>
);

/** Who stands in a place of the altar. */
export default (
  <SmallSheet title="登台" height={820}>
    <label var="labName" height={36} size="name" bold textAlign="center" />
    <label var="labNeeds" height={30} size="second" tone="soft" textAlign="center" />
    <box grow flow="column">
      <FullList
        var="listCard"
        cell={hero}
        columns={5}
        gapX={22}
        gapY={14}
        selectEnabled
        centred
        empty="没有合适又有空的英雄"
        ink="tea"
      />
    </box>
    <box var="coreSlotGroup" height={118}>
      <list var="coreSlotList" cell={core} centerX={0} width={340} height={118} columns={3} rows={1} gapX={20} />
    </box>
    <list var="listUplevAttr" cell={attr} width={678} height={76} columns={3} gapX={20} gapY={4} />
    <box height={80}>
      <Row live centerX={0} y={0} gap={30}>
        <Button var="btnOff" kind="neutral" label="请下来" />
        <Button var="btnSure" label="登台" />
      </Row>
    </box>
  </SmallSheet>
);

import { AttrCellB, WealthNumGrid } from '#classes';
import { Button, Card, FullPanel, Row, SubTabs, Tabs } from '#kit';
import { Node } from './_node';

/** Around the floor's name. */
const places = [
  [64, 40],
  [274, 4],
  [484, 40],
  [484, 230],
  [274, 268],
  [64, 230],
] as const;

const attr = (
  <AttrCellB width={290} height={34}>
    <label name="labName" x={0} centerY={0} width={110} tone="soft" />
    <label name="labAttr" x={114} centerY={0} width={84} bold />
    <label name="labAddAttr" x={200} centerY={0} width={84} size="second" bold tone="gain" />
  </AttrCellB>
);

const price = (
  <WealthNumGrid width={210} height={40} ground="paper">
    <box name="ctn" x={0} y={2} width={36} height={36} />
    <label name="num" x={46} y={4} width={160} height={32} size="name" bold />
  </WealthNumGrid>
);

export default (
  <FullPanel
    title="演武堂"
    coins={['gold', 'guild']}
    help="btnTip"
    tabs={
      <Tabs
        var="tabClanSkill"
        items={['武修', '法修', '护卫', '辅修'].map((label, i) => ({ label, dot: `imgTip${i}` }))}
      />
    }
  >
    <Row height={72} gap={12}>
      <SubTabs var="tabType" items={['基础', '竞技']} />
      <box grow height={72} />
      <label var="labCP" width={220} height={34} size="name" bold tone="notice" textAlign="right" />
    </Row>
    <picture skin="card-parchment" grow>
      <box var="boxBase" left={0} right={0} centerY={0} height={440}>
        {places.map(([x, y], i) => (
          <Node var={`box${i}`} x={x} y={y} />
        ))}
        <label var="labFloor" x={229} y={168} width={220} height={50} size="title" brush textAlign="center" />
        <label var="labProgress" x={229} y={216} width={220} height={28} size="second" tone="soft" textAlign="center" />
      </box>
      <box var="boxPVP" left={0} right={0} centerY={0} height={440} visible={false}>
        <list
          var="listTrack"
          x={24}
          y={16}
          width={630}
          height={166}
          columns={4}
          gapX={30}
          selectEnabled
          cell={<TrackCell />}
        />
        <richText var="htmlDesc2" x={24} y={190} width={630} height={32} size="second" textAlign="center" />
        <Node level var="boxSkill1" x={174} y={246} mouseEnabled />
        <Node level var="boxSkill2" x={374} y={246} mouseEnabled />
      </box>
    </picture>
    <Card>
      <list var="listAttr" cell={attr} columns={2} rows={3} gapX={40} gapY={2} width={630} />
      <Row height={44} gap={20}>
        <list var="listCost" cell={price} columns={2} rows={1} gapX={16} width={440} />
        <Button var="btnAdd" kind="mist" small width={130} label="获取" />
      </Row>
    </Card>
    <box height={80}>
      <Row live centerX={0} y={0} height={80} gap={30}>
        <Button var="btnReset" kind="neutral" label="重置" />
        <Button var="btnUP" label="点亮" dot="imgTip" />
        <label var="imgFull" width={220} height={34} size="name" tone="off" textAlign="center" text="已满级" />
      </Row>
    </box>
  </FullPanel>
);

function TrackCell() {
  return (
    <Node level>
      <picture name="selectBox" skin="cell-selected" x={11} y={-8} width={108} height={108} visible={false} />
    </Node>
  );
}

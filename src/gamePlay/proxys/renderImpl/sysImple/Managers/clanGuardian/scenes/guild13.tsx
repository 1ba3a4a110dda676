import { ClanGuardianAttrCell, ClanGuardianBox, GrowWithParent, ModelBox } from '#classes';
import { Button, Caption, Card, FullPanel, place, RedDot, Row, SubTabs, whole } from '#kit';
import starMaterial from '#scenes/starMaterial';

const spirit = (
  <ClanGuardianBox width={104} height={130} mouseEnabled>
    <picture name="selectBox" skin="cell-selected" x={-6} y={-6} width={116} height={116} visible={false} />
    <picture skin="ring-orange" x={2} y={2} width={100} height={100} />
    <picture name="icon" skin="icon/hero_8009.png" x={10} y={10} width={84} height={84} />
    <Caption name="level" x={54} y={76} width={44} height={24} size="note" textAlign="right" />
    <label name="star" x={-8} y={104} width={120} height={24} size="note" tone="gilt" textAlign="center" />
    <RedDot quiet name="tip" right={0} top={0} />
  </ClanGuardianBox>
);

const attr = (
  <ClanGuardianAttrCell width={300} height={32}>
    <label name="labName" x={0} centerY={0} width={110} tone="soft" />
    <label name="labAttr" x={116} centerY={0} width={84} bold />
    <label name="labAddAttr" x={204} centerY={0} width={90} size="second" bold tone="gain" />
  </ClanGuardianAttrCell>
);

export default (
  <FullPanel title="守灵阁" coins={[]}>
    <box width={678} grow ground="ink">
      <panel {...whole} mouseEnabled={false}>
        <box {...place(0, 0, 678, 520)} anchorX={0.5}>
          <GrowWithParent design={520} most={1.4} />
          <picture skin="ui/shengshou/beastHome5.webp" {...place(-36, -150, 750, 800)} />
          <picture skin="place-lit" x={109} y={380} width={460} height={120} />
          <box var="boxModel" x={339} y={452} width={1} height={1}>
            <ModelBox wide={470} high={350} />
          </box>
          <box var="boxUpStarEff" x={339} y={440} width={1} height={1} />
        </box>
      </panel>
      <picture skin="shade-top" left={0} right={0} top={0} height={150} />
      <picture skin="frame" left={-4} right={-4} top={-4} bottom={-4} mouseThrough />
      <label var="labName" x={28} y={22} width={240} height={46} size="title" brush tone="title" outline="dark" />
      <label var="labLev" x={28} y={72} width={240} height={30} bold outline="dark" />
      <label var="labCondition" x={28} bottom={18} width={440} height={28} size="second" bold outline="dark" />
      <Caption var="labTime" x={500} bottom={16} width={150} height={32} size="name" tone="notice" textAlign="right" />
      <Button var="bthTip" kind="mist" small x={504} y={22} label="守护技能" />
    </box>
    <list var="listBoss" cell={spirit} scroll="horizontal" selectEnabled width={678} height={134} gapX={10} />
    <SubTabs var="tabSASys" items={['升级', '升星']} />
    <Card>
      <list var="listAttr" cell={attr} columns={2} rows={3} gapX={20} gapY={2} width={630} />
    </Card>
    <Row height={156} gap={10}>
      <list var="listCardStar" cell={starMaterial} columns={3} rows={1} gapX={6} width={400} />
      <box grow height={156}>
        <label var="labNeed" x={10} y={14} width={240} height={30} tone="lack" textAlign="center" />
        <Button var="btnUplev" x={20} y={54} label="升级" repeats />
        <Button var="bthStar" x={20} y={54} label="升星" visible={false} />
      </box>
    </Row>
  </FullPanel>
);

import { ChipCollectBox, ChipPiece, EditorImg, SuitCard } from '#classes';
import { antiqueCell, Button, CampTabs, Caption, Page, Row, SubTabs, whole } from '#kit';

const piece = (name: string, free = false) => (
  <ChipPiece var={name} free={free} x={0} y={0} width={78} height={78} visible={false} mouseEnabled>
    <picture name="ground" skin="cell-green" {...whole} />
    <picture name="large" skin="unknown" x={8} y={8} width={62} height={62} />
    <EditorImg name="small" x={8} y={8} width={62} height={62} />
    <picture name="camp" skin="camp-0" x={3} y={3} width={26} height={26} />
    <Caption name="level" right={7} bottom={4} width={50} height={24} size="second" textAlign="right" />
  </ChipPiece>
);

const slot = (
  <ChipCollectBox width={196} height={210} mouseEnabled>
    <picture skin="card-dark" {...whole} />
    <EditorImg name="icon" x={48} y={14} width={100} height={100} />
    <picture name="free" skin="cell-empty-dark" x={48} y={14} width={100} height={100} />
    <picture name="lock" skin="lock" x={74} y={38} width={48} height={48} />
    <Button name="btnTake" small label="放这里" x={18} y={28} width={160} visible={false} />
    <Caption name="level" x={100} y={84} width={56} height={30} textAlign="right" />
    <label name="words" x={10} y={118} width={176} height={80} size="second" ground="ink" wrap textAlign="center" />
  </ChipCollectBox>
);

const suit = (
  <SuitCard width={136} height={46} mouseEnabled>
    <picture skin="card" {...whole} />
    <picture name="on" skin="row-selected" {...whole} visible={false} />
    <picture name="lit" skin="place-lit" {...whole} visible={false} />
    <label name="name" x={10} centerY={0} width={84} height={26} size="second" bold />
    <label name="count" right={8} centerY={0} width={40} height={26} size="second" textAlign="right" />
  </SuitCard>
);

/** The shelf and the collection of a hero, who makes room for them. */
export default (
  <Page gap={10}>
    <label free bgColor="#F5EDD2" left={-16} right={-16} top={-16} bottom={-14} mouseEnabled />
    <Row height={72} gap={12}>
      <SubTabs var="tabTask" width={268} items={['陈列', '收藏']} />
      <Button var="btnIntro" skin="btn-help" width={44} height={44} hitArea={[-12, -14, 68, 72]} />
      <Button var="btnPrev" skin="btn-arrow" width={72} height={72} rotation={180} />
      <box grow height={72}>
        <label var="labHero" left={0} right={0} top={0} height={40} size="title" brush textAlign="center" />
        <label var="labCp" left={0} right={0} top={42} height={28} bold tone="notice" textAlign="center" />
      </box>
      <Button var="btnNext" skin="btn-arrow" width={72} height={72} />
    </Row>
    <box height={490}>
      <box var="boxShelf" x={21} y={0} width={636} height={490} visible={false}>
        <picture skin="ui/chip/curioShelf.webp" {...whole} />
        <box var="boxGrid" x={24} y={43} width={588} height={420}>
          <box var="boxLanding" x={0} y={0} width={84} height={84} visible={false}>
            <picture var="landing" skin="place-lit" {...whole} />
            <picture var="blocked" skin="cell-locked" {...whole} />
          </box>
          {piece('piece')}
        </box>
      </box>
      <list var="listStore" cell={slot} x={21} y={20} width={636} height={450} columns={3} gapX={24} gapY={24} />
      <label var="labClosed" left={0} right={0} top={200} height={40} size="name" tone="soft" textAlign="center" />
    </box>
    <Row height={46} gap={6}>
      <list var="listSuit" cell={suit} width={564} height={46} columns={4} gapX={6} />
      <label var="labCount" grow size="second" bold tone="soft" textAlign="right" />
    </Row>
    <SubTabs var="tabType" gap={7} items={['全部', '单格', '竖格', '横格', '方格']} />
    <box grow>
      <list
        var="listBag"
        cell={antiqueCell(90)}
        left={0}
        right={0}
        top={0}
        height={188}
        rows={2}
        gapX={16}
        gapY={8}
        scroll="horizontal"
      />
      <label var="labNone" left={0} right={0} top={76} height={34} tone="off" textAlign="center" />
      <picture
        var="boxFilter"
        skin="card-parchment"
        left={0}
        right={0}
        bottom={0}
        height={200}
        visible={false}
        mouseEnabled
      >
        <CampTabs var="tabCamp" x={20} y={18} width={638} />
        <SubTabs var="tabJob" x={10} y={106} gap={2} items={['全部', '护卫', '武修', '术修', '灵医']} />
      </picture>
    </box>
    <Row height={72} justify="between">
      <Button var="btnGo" kind="mist" small label="去寻宝" />
      <Button var="btnBoxFilter" kind="neutral" small label="筛选" />
      <Button var="btnAutoOff" kind="neutral" small label="全部收起" />
      <Button var="btnAutoSet" small label="一键陈列" hint="imgTip" />
    </Row>
    {piece('carried', true)}
  </Page>
);

import { CardFukushoAttr, CardFukushoGridCell } from '#classes';
import type { SceneElement } from '#kit';
import { Button, Card, FullList, HeroCell, Row, SmallSheet, whole } from '#kit';

const candidate = (
  <HeroCell as={CardFukushoGridCell} mouseEnabled side={124}>
    <picture name="imask" skin="cell-selected" x={-6} y={-6} width={136} height={136} visible={false} />
  </HeroCell>
);

const attr = (
  <CardFukushoAttr width={280} height={30}>
    <label name="labName" x={0} y={0} width={120} height={30} tone="soft" />
    <label name="labAttr" x={124} y={0} width={150} height={30} bold tone="gain" />
  </CardFukushoAttr>
);

const Part = ({ title, list, children }: { title: string; list: string; children?: SceneElement }) => (
  <picture skin="card" width={332} height={164}>
    <label x={24} y={18} width={180} height={32} size="name" bold text={title} />
    <list var={list} cell={attr} x={24} y={56} width={284} height={94} gapY={2} scroll="vertical" />
    {children}
  </picture>
);

/** Who takes a place beside a hero, and what that gives. */
export default (
  <SmallSheet live title="选择副将" height={1040}>
    <Row height={32} pad={[0, 14]}>
      <label var="labWants" grow size="name" bold />
      <label var="labDes" width={270} size="second" tone="soft" textAlign="right" />
    </Row>
    <FullList
      var="listCard"
      cell={candidate}
      columns={5}
      gapX={14}
      gapY={12}
      empty="还没有合适的英雄"
      way={{ var: 'btnSummon', label: '去鸣钟' }}
      selectEnabled
    />
    <Row var="boxChosen" height={34} pad={[0, 14]}>
      <label var="_sisName" grow size="name" bold />
      <label var="HeroLabel" width={270} size="name" bold tone="notice" textAlign="right" />
    </Row>
    <Row var="boxGains" gap={14} height={164}>
      <Part title="星级加成" list="listAttr" />
      <Part title="战力加成" list="CpAttrList">
        <Button var="imgtips" kind="mist" small label="档位" right={14} y={4} width={110} height={56} />
      </Part>
    </Row>
    <Card var="boxBond" height={128}>
      <box height={92}>
        <label var="nothingSkill" {...whole} tone="soft" textAlign="center" />
        <box var="boxSkill" {...whole}>
          <hBox x={0} y={0} height={32} space={12}>
            <label var="skillName" height={32} size="name" bold />
            <label var="skillLv" height={32} size="name" bold tone="gain" />
            <label var="isAct" height={32} size="second" tone="off" text="升星后生效" />
          </hBox>
          <richText var="skillDesc" x={0} y={38} width={490} height={56} wrap />
          <Button var="btnDetails" kind="mist" small label="详情" right={0} y={10} width={120} />
        </box>
      </box>
    </Card>
    <box height={80}>
      <Row live centerX={0} y={0} gap={30}>
        <Button var="btnRemove" kind="neutral" label="下阵" />
        <Button var="btnsave" label="上阵" />
      </Row>
    </box>
  </SmallSheet>
);

import { EditorImg, ZhenFaTaskBox } from '#classes';
import type { Common } from '#kit';
import { Button, Card, Choice, Column, Cost, Help, ItemBox, Page, Progress, RedDot, Row, whole } from '#kit';
import { placeCell } from './_places';

const Slot = ({ index }: { index: number }) => (
  <box var={`box${index}`} width={126} height={150} anchorX={0.5} anchorY={0.5} mouseEnabled>
    <picture name="effSel" skin="cell-selected" x={-1} y={-5} width={128} height={128} visible={false} />
    <picture skin="cell-empty-dark" x={7} y={3} width={112} height={112} />
    <EditorImg name="type" x={15} y={11} width={96} height={96} />
    <label name="labName" left={-8} right={-8} y={118} height={32} size="name" bold textAlign="center" />
    <RedDot var={`imgTip${index}`} right={2} top={-2} />
  </box>
);

const task = (
  <ZhenFaTaskBox width={678} height={84}>
    <picture skin="row" {...whole} />
    <ItemBox name="ctn" x={18} y={6} side={72} />
    <label name="labDesc" x={104} y={8} width={400} height={36} />
    <label name="labPro" x={104} y={44} width={400} height={32} size="second" tone="soft" />
    <Button name="go" kind="mist" small label="前往" x={508} y={6} />
    <Button name="get" kind="gold" small label="领取" dot="tip" x={508} y={6} visible={false} />
    <label
      name="got"
      x={508}
      y={6}
      width={150}
      height={72}
      tone="off"
      textAlign="center"
      text="已领取"
      visible={false}
    />
  </ZhenFaTaskBox>
);

/** What the level shared by all arrays costs. */
const Level = (props: Common) => (
  <box {...props}>
    <Card title="所有战阵共用一个等级" left={0} right={0} y={0}>
      <box height={30}>
        <Progress var="barUp" text="labUpPro" left={0} right={0} y={3} />
        <label
          var="labAddExp"
          right={16}
          y={1}
          width={80}
          height={28}
          size="second"
          bold
          textAlign="right"
          ground="ink"
          outline="dark"
          tone="notice"
        />
      </box>
      <box height={72}>
        <box var="boxSrc" flow="row" gap={16} left={0} top={16} width={400} height={40}>
          <Cost var="costItem" width={190} />
          <Cost var="costCoin" width={190} />
        </box>
        <box var="boxItem" left={0} top={16} width={400} height={40} visible={false}>
          <Cost var="costExp" x={0} y={0} width={190} />
        </box>
        <box var="boxCheck" right={0} top={0} width={190} height={72}>
          <Choice var="checkItem" label="使用阵旗" />
        </box>
        <label
          var="imgMax"
          {...whole}
          size="name"
          bold
          tone="gilt"
          textAlign="center"
          text="战阵已臻化境"
          visible={false}
        />
      </box>
    </Card>
  </box>
);

/** What a type must have before it can be chosen. */
const Activation = (props: Common) => (
  <box {...props}>
    <list var="listTask" left={0} right={0} top={0} height={264} gapY={6} cell={task} />
    <Row left={0} right={0} bottom={0} height={72} gap={14}>
      <Cost var="costAct" width={180} />
      <label var="labActCost" grow textAlign="right" />
      <label var="labActCnt" width={56} bold textAlign="center" />
      <Button var="labActChoose" kind="neutral" small label="选择" />
    </Row>
  </box>
);

export default (
  <Page gap={12}>
    <Row justify="between" height={150}>
      {[0, 1, 2, 3, 4].map((index) => (
        <Slot index={index} />
      ))}
    </Row>
    <Row height={72} gap={14}>
      <Column grow gap={2}>
        <label var="imgName" size="title" brush height={40} />
        <label var="labTip" size="second" tone="soft" height={30} />
      </Column>
      <label var="labName" width={250} size="name" bold textAlign="right" />
      <Help free var="btnIntro" right={0} top={0} />
    </Row>
    <list var="listAttr" height={204} columns={3} gapX={12} gapY={8} cell={placeCell(218)} />
    <box grow>
      <Level var="boxUp" {...whole} />
      <Activation var="boxTask" {...whole} />
    </box>
    <Row justify="center">
      <Button var="btnUp" label="升级" width={300} hint="imgTipUp" repeats />
    </Row>
  </Page>
);

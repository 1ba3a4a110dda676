import { ViewSwitcher } from '#classes';
import { Button, Card, Cost, Page, Row } from '#kit';
import { Stars } from '#scenes/_stars';
import itemCell from '#scenes/itemCell';
import type { Skin } from '#skins';
import { HeroCard } from './_heroCard';

const whole = { left: 0, right: 0, top: 0, bottom: 0 };
const arrow = { skin: 'arrow-up', width: 44, height: 44, rotation: 90, anchorX: 0.5, anchorY: 0.5 } as const;

/** A hero goes back to its first form, and its stars pay out. */
export default (
  <Page gap={16}>
    <box height={430} ground="ink">
      <picture skin="card-dark" {...whole} />
      <label
        var="imgNil"
        {...whole}
        size="name"
        tone="soft"
        textAlign="center"
        mouseEnabled
        text="点此选择要还原的英雄"
      />
      <HeroCard name="boxHero" height={394} x={18} y={18} mouseEnabled visible={false} />
      <box var="boxTar" x={320} y={18} width={340} height={394} visible={false}>
        <box var="imgType" x={0} y={14} width={40} height={40}>
          <ViewSwitcher />
          {['0', '1', '2', '3', '4', '5', '6'].map((camp) => (
            <picture name={`${camp}|${camp}_1`} skin={`camp-${camp}` as Skin} width={40} height={40} />
          ))}
        </box>
        <Button var="btnChange" kind="mist" small label="更换" right={0} top={6} />
        <Stars var="listStar0" x={0} y={98} width={340} />
        <picture {...arrow} x={156} y={164} rotation={180} />
        <Stars var="listStar1" x={0} y={192} width={340} />
        <label var="labLev" x={0} y={262} width={120} height={50} size="head" bold textAlign="right" />
        <picture {...arrow} x={170} y={287} />
        <label var="labRecLvl" x={220} y={262} width={120} height={50} size="head" bold tone="notice" />
        <label x={0} y={330} width={340} tone="soft" size="second" textAlign="center" text="装备与所学都会留下" />
      </box>
    </box>
    <Card title="返还材料" grow>
      <list var="listItems" cell={itemCell} columns={5} gapX={18} gapY={16} scroll="vertical" grow />
    </Card>
    <Row height={52} gap={16} justify="center">
      <Cost var="boxCost2" />
      <Cost var="boxCost1" />
      <box var="boxFreeTip" width={180} height={40}>
        <label var="labFree" {...whole} bold tone="gain" textAlign="center" />
      </box>
    </Row>
    <Row justify="between">
      <Row width={250} gap={10}>
        <label width={70} tone="soft" text="归元露" />
        <label var="labCnt" width={60} bold />
        <Button var="btnOutput" skin="btn-plus" />
      </Row>
      <Button var="btnDone" label="还原" />
      <Row width={150} justify="end">
        <Button var="btnTip" skin="btn-help" />
      </Row>
    </Row>
  </Page>
);

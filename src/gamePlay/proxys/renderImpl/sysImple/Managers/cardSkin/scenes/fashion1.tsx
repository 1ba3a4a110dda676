/*
 * Lays out the collection: the count on top, the tiers in a scrolling list, two buttons below.
 * Nodes with a var are reached from the panel's code, those with a name from the class of their
 * cell.
 */
import { FeatureCollBox } from '#classes';
import { Actions, Button, Dialog, Row, whole } from '#kit';

/**
 * FeatureCollBox fills these nodes by their names, so both have to change together. The mark for
 * reached lies over the ground and under the text.
 */
const tier = (
  <FeatureCollBox width={480} height={112}>
    <picture skin="row" {...whole} />
    <picture name="reached" skin="row-selected" {...whole} />
    <richText name="htmlDesc" x={22} y={14} width={436} height={52} wrap />
    <label name="labAttr" x={22} y={72} width={436} height={28} size="second" bold tone="gain" />
  </FeatureCollBox>
);

export default (
  <Dialog title="皮肤收藏">
    <Row justify="center" gap={8} height={40}>
      <label width={110} size="name" textAlign="right" text="收藏度" />
      <label var="labLev" width={110} size="head" bold tone="notice" />
    </Row>
    <label width={470} size="second" tone="soft" textAlign="center" text="每件皮肤、每一级都算一点，全体英雄同享" />
    <box width={484} height={560}>
      <list var="listRank" cell={tier} left={0} right={0} top={0} bottom={36} gapY={10} scroll="vertical" />
      <picture var="imgDown" skin="arrow-down" centerX={0} bottom={-4} />
    </box>
    <Actions>
      <Button var="btnIntro" kind="neutral" label="规则" />
      <Button var="btnClose" kind="neutral" label="关闭" />
    </Actions>
  </Dialog>
);

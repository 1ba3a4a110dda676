/*
 * Builds the assistant's panel from the inside out: a row with two actions, a group that repeats
 * the row, and a page that repeats the group. `PluginBox` and `PluginGroup` find their parts by
 * `name`, the manager by `var`.
 */
import { PluginBox, PluginGroup } from '#classes';
import { Button, Card, FullPanel, Row } from '#kit';

/**
 * The two actions start 39 above and below the middle, the same distance as `LINE` in `PluginBox`.
 */
const row = (
  <PluginBox height={168}>
    <picture skin="row" left={0} right={0} top={0} bottom={0} />
    <label name="dayname" x={24} centerY={0} width={150} size="name" bold />
    <label name="script1" x={184} centerY={-39} width={320} size="second" tone="soft" />
    <Button name="ok" kind="mist" small label="代做" right={14} centerY={-39} />
    <label name="script2" x={184} centerY={39} width={320} size="second" tone="soft" />
    <Button name="over" kind="neutral" small label="全部代做" right={14} centerY={39} />
  </PluginBox>
);

/**
 * The height is only a start, as `PluginGroup` fits it to its rows.
 */
const group = (
  <PluginGroup height={220}>
    <label name="title" x={4} y={0} width={300} size="head" bold />
    <list name="rows" left={0} right={0} y={48} cell={row} gapY={10} />
  </PluginGroup>
);

export default (
  <FullPanel title="助手" back="btnclose" coins={[]}>
    <Card>
      <Row gap={16}>
        <label width={100} text="战斗速度" />
        <label var="speed" width={50} size="head" bold text="x1" />
        <Button var="btnReduce" skin="btn-minus" />
        <slider var="sliderNum" skin="slider" grow min={1} max={6} step={1} value={1} showLabel={false} />
        <Button var="btnAdd" skin="btn-plus" />
      </Row>
    </Card>
    <list var="listAttr" grow cell={group} scroll="vertical" gapY={20} />
  </FullPanel>
);

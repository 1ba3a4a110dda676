/*
 * Lays out the panel where a relic gains experience and levels. A list of attributes stands on
 * top, then the experience bar, the costs of a step and the two buttons. The text labFull lies
 * over the place of boxBtn, so the two are meant to take turns.
 */
import { RelicAttrCell } from '#classes';
import { Button, Progress, place } from '#kit';
import { StepCosts } from './_step';

/**
 * Two cells of 330 and the gap of 18 fill the list's 678, and two rows of 32 with a gap of 8 fill
 * its 72, so four attributes fit.
 */
const attr = (
  <RelicAttrCell width={330} height={32}>
    <label name="labName" {...place(0, 0, 120, 32)} tone="soft" />
    <label name="labAttr" {...place(130, 0, 100, 32)} bold />
    <label name="labSub" {...place(240, 0, 100, 32)} bold tone="gain" />
  </RelicAttrCell>
);

/** The level of a relic. */
export default (
  <box width={678} height={320} mouseThrough>
    <list var="listAttrLev" cell={attr} x={0} y={0} width={678} height={72} columns={2} gapX={18} gapY={8} />
    <Progress var="barExp" text="labExp" x={0} y={84} width={678} />
    <StepCosts x={0} y={126} />
    <box var="boxBtn" x={0} y={186} width={678} height={80}>
      <Button var="btnLevUpAll" kind="neutral" label="自动升级" x={104} y={0} />
      <Button var="btnLevUp" label="升级" x={354} y={0} repeats />
    </box>
    <label
      var="labFull"
      left={0}
      right={0}
      y={170}
      height={40}
      size="name"
      tone="gilt"
      textAlign="center"
      text="已经升到最高"
    />
  </box>
);

import { LianQiSuitBox } from '#classes';
import { FullList, place, SmallSheet, StepWord, stepWay, WAY, whole } from '#kit';
import { artifactCell } from './_artifact';

const level = (
  <LianQiSuitBox width={678} height={104}>
    {stepWay({ height: 104 })}
    <picture skin="row" {...whole} left={WAY} />
    <picture name="reached" skin="row-selected" {...whole} left={WAY} />
    <StepWord right={20} y={18} />
    <label name="labTzLv" {...place(80, 16, 90, 32)} size="name" bold />
    <label name="labTzCond" {...place(166, 16, 300, 32)} size="second" tone="soft" />
    <label name="labAttr" {...place(80, 56, 580, 32)} bold />
  </LianQiSuitBox>
);

/** What a suit gives. */
export default (
  <SmallSheet title="套装" height={960}>
    <list var="listTz" cell={artifactCell} height={180} width={678} columns={4} gapX={50} />
    <label size="second" tone="soft" textAlign="center" text="套装属性，全体英雄享有" />
    <FullList var="boxDesc" cell={level} gapY={10} empty="" />
  </SmallSheet>
);

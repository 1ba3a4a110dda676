import { LianQiSuitBox } from '#classes';
import { FullList, place, SmallSheet, whole } from '#kit';
import { artifactCell } from './_artifact';

const level = (
  <LianQiSuitBox width={678} height={104}>
    <picture skin="row" {...whole} />
    <picture name="reached" skin="row-selected" {...whole} />
    <label name="labTzLv" {...place(24, 16, 90, 32)} size="name" bold />
    <label name="labTzCond" {...place(120, 16, 300, 32)} size="second" tone="soft" />
    <picture name="now" skin="badge" right={20} y={16} width={84} height={34} ground="ink">
      <label {...whole} size="note" bold outline="dark" textAlign="center" text="当前" />
    </picture>
    <label name="labAttr" {...place(24, 56, 630, 32)} bold />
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

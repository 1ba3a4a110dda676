/*
 * Lays out the sheet for raising a talent. From top to bottom it has a card with the icon and the
 * present and next level, the paired results of both, a row of other talents, the condition and
 * cost, and the button. Parts marked with var are filled from outside; the rest is fixed.
 */
import { EditorImg, SkillGrid } from '#classes';
import { Actions, Button, Cost, ResultPairs, SmallSheet } from '#kit';

/**
 * The name is wider than its cell: it starts at -10 and is 116 wide in a cell of 96, so it sticks
 * out by 10 on both sides. The list's gap of 24 still leaves 4 between two names.
 */
const talent = (
  <SkillGrid width={96} height={124}>
    <picture name="icon" x={4} y={0} width={88} height={88} mouseEnabled />
    <label name="name" x={-10} y={94} width={116} height={28} size="second" textAlign="center" />
  </SkillGrid>
);

/** The next level of a talent. */
export default (
  <SmallSheet title="道韵升级" height={870}>
    <picture skin="card-dark" ground="ink" width={678} height={190}>
      <picture skin="cell-red" x={40} y={36} width={116} height={116} />
      <EditorImg var="imgIcon" x={50} y={46} width={96} height={96} />
      <box var="spEff" x={98} y={94} width={1} height={1} />
      <label var="labName" x={190} y={40} width={440} height={48} size="title" brush />
      <hBox x={190} y={106} space={16} height={40}>
        <label var="labLev" height={40} size="head" bold />
        <picture var="imgTo" skin="btn-arrow" width={36} height={36} />
        <label var="labNext" height={40} size="head" bold tone="gain" />
      </hBox>
    </picture>
    <ResultPairs heads={['现在', '升级后']} />
    <label height={30} size="second" tone="soft" text="同一等级，其他道韵随时可换" />
    <list var="listTalent" cell={talent} width={678} height={124} gapX={24} rows={1} scroll="horizontal" />
    <label var="labCondition" height={30} tone="lack" bold textAlign="center" />
    <box height={44}>
      <Cost named var="costUp" centerX={0} y={2} width={200} />
    </box>
    <Actions>
      <Button var="btnUp" label="升级" />
    </Actions>
  </SmallSheet>
);

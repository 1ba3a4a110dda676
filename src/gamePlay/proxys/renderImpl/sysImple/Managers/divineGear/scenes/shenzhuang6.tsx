/*
 * Lays out the breakthrough sheet. The piece now and the piece after stand side by side at the
 * top, two slots for used-up pieces follow, then what comes back, the costs and the buttons.
 */
import { Button, Cost, ItemBox, Row, SmallSheet, whole } from '#kit';
import { backList } from './_back';

/**
 * `at` ends both variable names, so `at={1}` makes `imgItem1` and `icnItem1`. The item box starts
 * hidden and covers the plus sign once it is shown. Numbers start from 1 because `imgItem0` is the
 * main piece, which is itself an item box and has no `icnItem0`.
 */
const Material = ({ at }: { at: number }) => (
  <box var={`imgItem${at}`} width={96} height={96} mouseEnabled>
    <picture skin="cell-empty" {...whole} />
    <picture skin="btn-plus" x={20} y={20} width={56} height={56} />
    <ItemBox var={`icnItem${at}`} side={96} visible={false} />
  </box>
);

/** A piece becomes the next grade of itself. */
export default (
  <SmallSheet title="神装突破" height={760}>
    <picture skin="card-dark" ground="ink" width={678} height={210}>
      <ItemBox var="imgItem0" side={120} x={110} y={26} />
      <picture skin="btn-arrow" x={303} y={50} />
      <ItemBox var="imgItemAfter" side={120} x={448} y={26} />
      <label var="labNow" x={50} y={156} width={240} height={36} size="name" bold textAlign="center" />
      <label var="labAfter" x={388} y={156} width={240} height={36} size="name" bold tone="gain" textAlign="center" />
    </picture>
    <box height={100}>
      <Row live centerX={0} y={0} gap={24}>
        <Material at={1} />
        <Material at={2} />
      </Row>
    </box>
    <label var="labNeeded" height={30} tone="soft" textAlign="center" />
    <label var="labBack" height={30} size="second" tone="gain" textAlign="center" text="返还投入其中的大半材料" />
    <box height={80}>{backList({ var: 'listBack', width: 678, columns: 7 })}</box>
    <box height={44}>
      <Row live centerX={0} y={0} gap={20}>
        <Cost named var="cost0" width={180} />
        <Cost named var="cost1" width={180} />
      </Row>
    </box>
    <box height={80}>
      <Button var="btnIntro" kind="neutral" label="规则" x={94} y={0} width={230} />
      <Button var="btnBreak" label="突破" x={354} y={0} width={230} />
    </box>
  </SmallSheet>
);

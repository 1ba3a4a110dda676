import { OddsCell } from '#classes';
import { Dialog } from '#kit';

const row = (
  <OddsCell width={520} height={48}>
    <label name="name" x={16} y={8} width={340} height={32} />
    <label name="probability" right={16} y={8} width={140} height={32} bold tone="notice" textAlign="right" />
  </OddsCell>
);

/** The odds of a wheel. */
export default (
  <Dialog title="概率">
    <list var="listOdds" width={520} height={560} scroll="vertical" cell={row} />
  </Dialog>
);

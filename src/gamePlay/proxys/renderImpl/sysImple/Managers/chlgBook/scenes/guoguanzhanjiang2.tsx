import { FoeCell } from '#classes';
import { Dialog, ItemBox } from '#kit';

const foe = (
  <FoeCell width={120} height={120}>
    <picture skin="cell-empty" left={0} right={0} top={0} bottom={0} />
    <ItemBox name="ctn" side={120} />
  </FoeCell>
);

/** Who stands beside the boss. */
export default (
  <Dialog title="守关阵容">
    <list var="listCards" cell={foe} columns={3} rows={2} gapX={16} gapY={16} width={392} height={256} />
  </Dialog>
);

import { FullList, FullPanel } from '#kit';
import { pack } from './_pack';

/** The privileges of one feature. */
export default (
  <FullPanel title="特权" coins={['jade']}>
    <FullList var="listPacks" cell={pack(678)} gapY={12} />
  </FullPanel>
);

import { CardFJCell } from '#classes';
import { FullList, SmallSheet } from '#kit';

const tier = (
  <CardFJCell width={678} height={92}>
    <picture skin="card" left={0} right={0} top={0} bottom={0} />
    <picture name="now" skin="row-selected" left={0} right={0} top={0} bottom={0} visible={false} />
    <label name="labHName" x={24} y={12} width={620} height={32} size="name" bold />
    <label name="labName" x={24} y={50} width={300} height={30} />
    <label name="labName1" x={340} y={50} width={300} height={30} />
  </CardFJCell>
);

/** What deputies give for their combat power. */
export default (
  <SmallSheet title="战力档位" height={900}>
    <FullList var="listTier" cell={tier} gapY={10} empty="没有更高的档位" />
  </SmallSheet>
);

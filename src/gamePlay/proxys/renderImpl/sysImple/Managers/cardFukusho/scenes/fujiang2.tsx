import { CardFJCell } from '#classes';
import { FullList, SmallSheet, StepWord, stepWay, WAY, whole } from '#kit';

const tier = (
  <CardFJCell width={678} height={92}>
    {stepWay({ height: 92 })}
    <picture skin="row" {...whole} left={WAY} />
    <picture name="now" skin="row-selected" {...whole} left={WAY} visible={false} />
    <StepWord right={24} y={12} />
    <label name="labHName" x={80} y={12} width={470} height={32} size="name" bold />
    <label name="labName" x={80} y={50} width={270} height={30} />
    <label name="labName1" x={360} y={50} width={300} height={30} />
  </CardFJCell>
);

/** What deputies give for their combat power. */
export default (
  <SmallSheet title="战力档位" height={934}>
    <FullList var="listTier" cell={tier} gapY={10} empty="没有更高的档位" />
  </SmallSheet>
);

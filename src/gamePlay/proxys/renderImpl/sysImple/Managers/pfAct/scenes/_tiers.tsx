import type { SceneElement } from '#kit';
import { Card, FullPanel, GoalList, Row } from '#kit';

interface TiersProps {
  title: string;
  /** What was paid. */
  paid: { label: string; var: string };
  /** When it ends. */
  rest?: { label: string; var: string };
  cell: SceneElement;
}

/** Rewards for what was paid, tier by tier. */
export const Tiers = ({ cell, paid, rest, title }: TiersProps): SceneElement => (
  <FullPanel title={title} coins={[]}>
    <Card>
      <Row height={40} gap={10}>
        <label width={150} size="second" tone="soft" text={paid.label} />
        <label var={paid.var} grow size="head" bold tone="gilt" />
        {rest && <label width={90} size="second" tone="soft" textAlign="right" text={rest.label} />}
        {rest && <label var={rest.var} width={170} size="name" textAlign="right" />}
      </Row>
    </Card>
    <GoalList var="listTask" cell={cell} />
  </FullPanel>
);

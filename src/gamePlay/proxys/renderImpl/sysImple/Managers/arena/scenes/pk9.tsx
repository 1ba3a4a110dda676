import { ArenaTop3Box } from '#classes';
import { Button, RankingPanel } from '#kit';
import type { Skin } from '#skins';

const honour = (i: number) => (
  <box height={112} mouseThrough>
    <picture skin="row" left={0} right={0} top={0} bottom={0} />
    <picture skin={`rank-${i + 1}` as Skin} x={20} y={28} width={56} height={56} />
    <label var={`labTop${i}`} x={96} y={20} width={300} height={36} size="name" bold />
    <picture skin="mark-worship" x={94} y={62} width={30} height={30} />
    <label var={`labWorship${i}`} x={132} y={62} width={140} height={30} size="second" bold tone="notice" />
    <Button var={`btnWorship${i}`} kind={i ? 'neutral' : 'confirm'} small right={20} y={20} label="膜拜" />
  </box>
);

export default (
  <RankingPanel title="三甲" as={ArenaTop3Box}>
    {[0, 1, 2].map(honour)}
    <label height={30} size="second" tone="soft" textAlign="center" text="每天可以向每位膜拜一次，沾一点剑气" />
  </RankingPanel>
);

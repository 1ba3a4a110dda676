import { LevGiftCell } from '#classes';
import { Banner, Button, FullList, Page, RedDot, whole } from '#kit';
import rewardCell from '#scenes/rewardCell';

const gift = (
  <LevGiftCell width={678} height={144}>
    <picture skin="row" {...whole} />
    <label name="desc" x={22} y={12} width={330} height={32} size="name" bold />
    <label name="num" right={24} y={14} width={150} height={28} size="second" tone="soft" textAlign="center" />
    <list name="rwds" cell={rewardCell} columns={4} gapX={10} x={20} y={48} width={390} height={88} />
    <Button name="done" kind="gold" small right={24} y={50}>
      <RedDot name="tip" />
    </Button>
  </LevGiftCell>
);

/** Gifts for the player's levels. */
export default (
  <Page gap={14}>
    <Banner art="stars" title="升级有礼" words="每上一级台阶，就有人在拐角放一份礼。" />
    <FullList var="listRwd" cell={gift} gapY={12} />
  </Page>
);

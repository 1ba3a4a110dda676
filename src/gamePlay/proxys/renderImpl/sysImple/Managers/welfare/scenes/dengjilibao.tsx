import { LevGiftCell } from '#classes';
import { Banner, Button, FullList, Page, RedDot } from '#kit';
import { GiftRow } from './_giftRow';

const gift = (
  <GiftRow as={LevGiftCell} list="rwds">
    <label name="desc" x={22} y={12} width={330} height={32} size="name" bold />
    <label name="num" right={24} y={14} width={150} height={28} size="second" tone="soft" textAlign="center" />
    <Button name="done" kind="gold" small right={24} y={50}>
      <RedDot name="tip" />
    </Button>
  </GiftRow>
);

/** Gifts for the player's levels. */
export default (
  <Page gap={14}>
    <Banner art="stars" title="升级有礼" words="每上一级台阶，拐角都有份礼。" />
    <FullList var="listRwd" cell={gift} gapY={12} />
  </Page>
);

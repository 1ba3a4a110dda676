import { EditorImg, YongjiuGiftCell } from '#classes';
import { Banner, Button, FullList, Page, PriceButton, whole } from '#kit';
import rewardCell from '#scenes/rewardCell';

const gift = (
  <YongjiuGiftCell width={678} height={176}>
    <picture skin="row" {...whole} />
    <EditorImg name="titleImg" x={18} y={14} width={56} height={56} />
    <label name="title" x={86} y={12} width={380} height={32} size="name" bold />
    <label name="introl" x={86} y={44} width={400} height={28} size="second" tone="soft" />
    <list name="listItem" cell={rewardCell} columns={4} gapX={10} x={20} y={80} width={390} height={88} />
    <PriceButton name="btnBuy" small right={24} y={52} label="" />
    <Button name="btnFree" kind="gold" small right={24} y={52} label="领取">
      <picture free skin="red-dot" right={-6} top={-6} />
    </Button>
    <label
      name="acted"
      right={24}
      y={52}
      width={150}
      height={72}
      size="name"
      tone="off"
      textAlign="center"
      text="已领取"
    />
  </YongjiuGiftCell>
);

/** Gifts that are sold once. */
export default (
  <Page gap={14}>
    <Banner art="reeds" title="常在礼包" words="船会开走，这几份礼不会。" />
    <FullList var="listGifts" cell={gift} gapY={12} />
  </Page>
);

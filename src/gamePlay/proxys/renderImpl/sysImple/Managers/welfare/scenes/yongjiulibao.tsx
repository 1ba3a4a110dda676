import { EditorImg, YongjiuGiftCell } from '#classes';
import { Banner, Button, FullList, Page, PriceButton } from '#kit';
import { GiftRow } from './_giftRow';

const gift = (
  <GiftRow as={YongjiuGiftCell} list="listItem" taken="acted" height={176}>
    <EditorImg name="titleImg" x={18} y={14} width={56} height={56} />
    <label name="title" x={86} y={12} width={380} height={32} size="name" bold />
    <label name="introl" x={86} y={44} width={400} height={28} size="second" tone="soft" />
    <PriceButton name="btnBuy" small right={24} y={52} label="" />
    <Button name="btnFree" kind="gold" small right={24} y={52} label="领取">
      <picture free skin="red-dot" right={-6} top={-6} />
    </Button>
  </GiftRow>
);

/** Gifts that are sold once. */
export default (
  <Page gap={14}>
    <Banner art="reeds_3008" title="常在礼包" words="船会开走，这几份礼不会。" />
    <FullList var="listGifts" cell={gift} gapY={12} />
  </Page>
);

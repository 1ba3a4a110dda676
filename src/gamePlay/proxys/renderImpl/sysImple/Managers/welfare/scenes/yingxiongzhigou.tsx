import { HeroSellCell } from '#classes';
import { Banner, Button, FullList, ItemBox, Page, PriceButton, place, whole } from '#kit';

const card = (
  <HeroSellCell width={217} height={396}>
    <picture skin="card" {...whole} />
    <picture name="rare" skin="burst" x={8} y={50} width={201} height={201} alpha={0.7} visible={false} />
    <ItemBox name="ctn" side={140} centerX={0} y={80} />
    <label name="discount" x={10} y={8} width={80} height={30} size="second" bold tone="notice" />
    <PriceButton name="btnMoney" small centerX={0} y={304} label="" />
    <Button name="btnCoin" kind="neutral" small centerX={0} y={304} label="">
      <picture skin="coin-jade" x={12} y={18} width={36} height={36} />
    </Button>
    <label
      name="acted"
      left={0}
      right={0}
      y={304}
      height={72}
      size="name"
      tone="off"
      textAlign="center"
      text="已买下"
    />
    <picture name="back" skin="card-dark" {...whole} mouseEnabled>
      <picture skin="ui/summon/uncalledHeroes.webp" {...place(10, 24, 197, 276)} mouseEnabled={false} />
      <label
        left={0}
        right={0}
        y={326}
        height={36}
        size="name"
        bold
        ground="ink"
        tone="notice"
        textAlign="center"
        text="翻开看看"
      />
    </picture>
  </HeroSellCell>
);

/** Cards that lie face down, and are for sale. */
export default (
  <Page gap={14}>
    <Banner art="market" title="翻牌直购" words="牌面朝下，翻开不用付钱。">
      <Button var="btnRefresh" kind="neutral" small x={26} y={122} label="换一桌" />
      <label var="labLeft" x={190} y={124} width={220} height={30} size="second" />
      <label var="labTime" x={190} y={156} width={220} height={30} size="second" tone="notice" />
    </Banner>
    <FullList var="listCards" cell={card} columns={3} gapX={13} gapY={14} />
  </Page>
);

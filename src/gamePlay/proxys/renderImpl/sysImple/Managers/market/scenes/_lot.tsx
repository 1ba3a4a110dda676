import { CoinIcon, MarketCell } from '#classes';
import { Button, ListRow } from '#kit';
import rewardCell from '#scenes/rewardCell';

/** A bid: its price, and what it does. */
const Bid = ({ name, kind, words, y }: { name: string; kind: 'gold' | 'neutral'; words: string; y: number }) => (
  <Button name={name} kind={kind} small x={0} y={y} width={186} height={62} label="">
    <hBox name="price" centerX={0} centerY={0} height={32} space={6}>
      <label height={32} size="second" color="#4B2E1D" text={words} />
      <picture name="coin" skin="coin-jade" width={28} height={28}>
        <CoinIcon _tip={false} />
      </picture>
      <label name="amount" height={32} size="body" bold color="#4B2E1D" text="0" />
    </hBox>
  </Button>
);

/** Something up for auction. */
export const lot = (
  <ListRow
    as={MarketCell}
    height={160}
    picture={<list name="listRwd" cell={rewardCell} columns={2} gapX={8} gapY={8} width={104} height={104} />}
    title="labName"
    note="labBidder"
    action={
      <box width={186} height={136}>
        <Bid name="btnBid" kind="neutral" words="竞拍" y={2} />
        <Bid name="btnFixed" kind="gold" words="一口价" y={72} />
      </box>
    }
  />
);

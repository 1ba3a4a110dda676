/*
 * Lays out the jade packs as one full list under a banner, with a text for when it is empty.
 * VipGiftManager fills `listRwds`.
 */
import { VipGiftCell } from '#classes';
import { Banner, Button, FullList, ListRow, Page } from '#kit';
import rewardCell from '#scenes/rewardCell';

/**
 * VipGiftCell looks up these names, with `coin` and `tip` inside the button. The coin and price
 * are a node of their own, so they can be hidden when the button's label takes over.
 */
const gift = (
  <ListRow
    as={VipGiftCell}
    height={150}
    title="desc"
    action={
      <box width={150} height={120}>
        <label name="orig" x={0} y={6} width={150} height={30} size="second" tone="soft" textAlign="center" />
        <Button name="done" kind="gold" small x={0} y={42} hint="tip">
          <hBox name="coin" centerX={0} centerY={0} space={6}>
            <picture skin="coin-jade" width={32} height={32} />
            <label name="money" height={32} size="name" bold color="#4B2E1D" />
          </hBox>
        </Button>
      </box>
    }
  >
    <list name="rwds" cell={rewardCell} columns={4} gapX={10} height={88} />
  </ListRow>
);

/** What VIP levels may buy with jade, each once. */
export default (
  <Page>
    <Banner art="market_2012" title="贵客礼包" words="常客才有，每样只留一份。" />
    <FullList var="listRwds" cell={gift} empty="礼包都买齐了" />
  </Page>
);

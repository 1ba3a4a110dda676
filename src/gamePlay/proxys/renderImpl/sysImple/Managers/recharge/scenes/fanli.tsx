import { RebateCell } from '#classes';
import { Banner, Button, FullList, Page } from '#kit';
import rewardCell from '#scenes/rewardCell';

const rebate = (
  <RebateCell width={678} height={150}>
    <picture skin="row" left={0} right={0} top={0} bottom={0} />
    <richText name="desc" x={18} y={12} width={460} height={32} />
    <list name="rwd" cell={rewardCell} columns={4} gapX={10} x={18} y={50} width={382} height={88} />
    <label name="labPro" right={24} y={12} width={150} height={30} size="second" tone="soft" textAlign="center" />
    <Button name="btnGet" kind="gold" small right={24} y={56}>
      <picture name="tip" skin="red-dot" right={-6} top={-6} visible={false} />
    </Button>
    <label
      name="got"
      right={24}
      y={56}
      width={150}
      height={72}
      size="name"
      tone="off"
      textAlign="center"
      text="已发放"
    />
  </RebateCell>
);

/** What comes back of what is paid. */
export default (
  <Page>
    <Banner art="market" title="充值返利" words="掌柜翻了翻账本，决定再添一点。" />
    <FullList var="listRebate" cell={rebate} gapY={12} />
  </Page>
);

import { EditorImg, RechargeBox } from '#classes';
import { Banner, FullList, Page, Ware, WarePrice } from '#kit';

const tier = (
  <Ware
    as={RechargeBox}
    picture={<EditorImg name="icon" x={26} y={10} width={165} height={110} />}
    title="num"
    note="words"
  >
    <WarePrice />
    <box name="tip" x={8} y={153} width={201} height={26}>
      <label name="bonus" left={0} right={0} top={0} bottom={0} size="note" tone="gain" textAlign="center" />
    </box>
  </Ware>
);

export default (
  <Page>
    <Banner art="hoard" title="鸣玉" words="钟响一声，玉落一地。" />
    <FullList var="listTier" cell={tier} columns={3} />
  </Page>
);

import { EditorImg, RechargeBox } from '#classes';
import { Button, FullList, Page, Ware, WarePrice } from '#kit';
import { VipBanner } from '#scenes/_vipFace';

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
    <VipBanner art="geodes_2003">
      <Button var="btnRwds" kind="gold" small label="领取礼包" dot="imgTipRwds" />
      <Button var="btnVip" kind="mist" small label="看特权" />
      <label var="labVouchers" width={220} size="second" bold outline="dark" tone="notice" />
    </VipBanner>
    <FullList var="listTier" cell={tier} columns={3} />
  </Page>
);

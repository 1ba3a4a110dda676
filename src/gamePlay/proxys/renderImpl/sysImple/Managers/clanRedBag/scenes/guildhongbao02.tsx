import { ClanRedBagBox } from '#classes';
import { Button, FullList, Page, RedDot } from '#kit';
import { Packet } from './_packet';

const tier = (
  <ClanRedBagBox width={678} height={136}>
    <picture skin="row" left={0} right={0} top={0} bottom={0} />
    <Packet side={96} x={22} y={20} />
    <label name="bagName" x={138} y={22} width={340} height={34} size="name" bold />
    <label name="desc" x={138} y={58} width={350} height={28} size="second" tone="soft" />
    <label x={138} y={90} width={60} height={28} size="second" tone="soft" text="可发" />
    <label name="surplus" x={196} y={88} width={80} height={30} bold tone="notice" />
    <Button name="btnSend" kind="gold" small x={500} y={32} label="发出">
      <RedDot name="rdTip" />
    </Button>
  </ClanRedBagBox>
);

export default (
  <Page>
    <FullList var="listWelfare" cell={tier} />
  </Page>
);

import { ClanRBBox } from '#classes';
import { FullList, Page } from '#kit';
import { Packet } from './_packet';

const packet = (
  <ClanRBBox width={217} height={260} mouseEnabled>
    <picture skin="card" left={0} right={0} top={0} bottom={0} />
    <Packet side={120} x={48} y={14} />
    <picture name="sex" skin="icon/hero_9001.png" x={146} y={92} width={56} height={56} />
    <label name="name" x={8} y={150} width={201} height={30} bold textAlign="center" />
    <label name="redBagName" x={8} y={182} width={201} height={28} size="second" tone="soft" textAlign="center" />
    <label name="labgetState" x={8} y={216} width={201} height={30} tone="notice" bold textAlign="center" />
  </ClanRBBox>
);

export default (
  <Page>
    <FullList var="listGet" cell={packet} columns={3} empty="树上还没有红包" />
  </Page>
);

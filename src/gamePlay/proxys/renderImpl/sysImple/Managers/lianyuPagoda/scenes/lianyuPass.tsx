import { PassPanel } from '#kit';

export default (
  <PassPanel
    title="炼狱战令"
    list="listCusGoods"
    isFree
    more={
      <box var="boxKingRew" visible={false}>
        <label var="labKingRewName" />
        <label var="labKingRew" />
      </box>
    }
  />
);

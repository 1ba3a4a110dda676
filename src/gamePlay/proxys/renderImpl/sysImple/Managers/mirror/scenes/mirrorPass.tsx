/*
 * Fills the shared pass panel for the mirror game, its extra box hidden.
 */
import { PassPanel } from '#kit';

export default (
  <PassPanel
    title="观镜小记"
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

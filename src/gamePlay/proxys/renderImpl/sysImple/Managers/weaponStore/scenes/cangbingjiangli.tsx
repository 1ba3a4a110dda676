import { WeaponStoreRwdBox } from '#classes';
import { Actions, Button, Dialog, FullList, ItemBox } from '#kit';

const reward = (
  <WeaponStoreRwdBox width={106} height={142}>
    <ItemBox name="ctn" side={106} />
    <label name="labRate" x={0} y={110} width={106} height={30} bold textAlign="center" />
  </WeaponStoreRwdBox>
);

/** What a box can hold, and how often. */
export default (
  <Dialog title="兵匣概率">
    <label var="labBox" size="name" bold textAlign="center" />
    <box flow="column" height={520}>
      <FullList var="listItem" cell={reward} columns={4} gapX={14} gapY={12} />
    </box>
    <label var="labWishRate" width={470} height={34} size="second" tone="soft" textAlign="center" />
    <Actions>
      <Button var="btnClose" label="关闭" />
    </Actions>
  </Dialog>
);

/*
 * Lays out the choice of a wish: the present one on top, a selectable list of weapons below, and
 * two buttons at the end. Selecting and confirming are separate controls, so a selection alone
 * need not change the wish.
 */
import { EditorImg, WeaponStoreWishBox } from '#classes';
import { Actions, Button, Dialog, FullList, whole } from '#kit';

/**
 * The selection frame surrounds only the 106 square of the picture, not the name, which starts at
 * 108. Four cells with gaps of 14 are 4 * 106 + 3 * 14 = 466 wide.
 */
const weapon = (
  <WeaponStoreWishBox width={106} height={138}>
    <EditorImg name="bg" codeUI x={0} y={0} width={106} height={106} />
    <EditorImg name="ctn" x={9} y={6} width={88} height={88} />
    <picture name="selectBox" skin="cell-selected" x={-6} y={-6} width={118} height={118} visible={false} />
    <label name="labName" x={0} y={108} width={106} height={30} size="second" textAlign="center" />
  </WeaponStoreWishBox>
);

/** Chooses the weapon whose pieces come more often. */
export default (
  <Dialog title="心愿设置">
    <box height={130}>
      <box x={20} y={6} width={116} height={116}>
        <EditorImg var="imgBg" codeUI {...whole} />
        <EditorImg var="imgIcon" x={10} y={8} width={96} height={96} />
      </box>
      <label x={160} y={14} width={290} height={30} tone="soft" text="当前心愿神兵" />
      <label var="labName" x={160} y={52} width={290} height={50} size="title" brush />
    </box>
    <label size="name" bold text="选择心愿神兵" />
    <box flow="column" height={430}>
      <FullList var="listItem" cell={weapon} columns={4} gapX={14} gapY={12} selectEnabled />
    </box>
    <label width={470} height={34} size="second" tone="soft" textAlign="center" text="心愿神兵的残片更容易开出" />
    <Actions>
      <Button var="btnCancel" kind="neutral" label="取消" />
      <Button var="btnSure" label="确定" />
    </Actions>
  </Dialog>
);

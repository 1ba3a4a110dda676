/*
 * Lays out the dialog of friends to visit, a list of cards with portrait, name, level and a visit
 * button, and a text of its own for an empty list.
 */
import { BeautyFriendBox } from '#classes';
import { Button, Dialog, FullList, place, whole } from '#kit';

/**
 * The texts begin at 122 and end at 322 at most, before the button at 330.
 */
const friend = (
  <BeautyFriendBox width={470} height={120}>
    <picture skin="row" {...whole} />
    <box name="head" {...place(12, 10, 100, 100)}>
      <picture name="imgPort" {...place(10, 10, 80, 80)} />
      <picture name="imgBorder" skin="avatar-frame" {...whole} />
    </box>
    <label name="labName" {...place(122, 14, 200, 32)} size="name" bold />
    <label name="labLev" {...place(122, 48, 190, 26)} size="second" tone="soft" />
    <label name="labTip" {...place(122, 78, 190, 26)} size="second" tone="gain" />
    <Button name="btnGo" kind="mist" small label="拜访" {...place(330, 24, 126, 72)} />
  </BeautyFriendBox>
);

/** Friends whose beauties are on an outing. */
export default (
  <Dialog title="拜访道友">
    <box flow="column" width={470} height={640}>
      <FullList var="listFriend" cell={friend} gapY={10} empty="道友的佳人都在家" ink="tea" />
    </box>
    <Button var="btnClose" kind="neutral" label="关闭" />
  </Dialog>
);

/*
 * A small dialog with one rune, its name, a hint and two buttons; the rune and both texts are
 * filled in from outside.
 */
import { Actions, Button, Dialog, ItemBox } from '#kit';

export default (
  <Dialog title="心愿">
    <ItemBox var="icnRune" side={130} />
    <label var="labName" width={470} height={36} size="name" bold textAlign="center" />
    <label var="labHint" width={470} height={32} tone="soft" textAlign="center" />
    <Actions>
      <Button var="btnClose" kind="neutral" label="再攒攒" />
      <Button var="btnChange" label="许愿" />
    </Actions>
  </Dialog>
);

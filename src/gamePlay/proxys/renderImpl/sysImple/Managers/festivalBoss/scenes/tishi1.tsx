/*
 * Lays out a small dialog that confirms a purchase: price and description on one centred line, a
 * softer line below, then the buttons. The three labels carry no text here, so code has to fill
 * them through their vars.
 */
import { Actions, Button, Dialog, whole } from '#kit';

export default (
  <Dialog>
    <box width={470} height={110}>
      <picture skin="card" {...whole} />
      <hBox centerX={0} y={33} height={44} space={5} align="center">
        <picture skin="coin-jade" width={44} height={44} />
        <label var="labPrice" height={36} size="head" bold tone="notice" />
        <label var="labDesc" height={36} size="name" />
      </hBox>
      <label var="labLeft" left={0} right={0} y={76} height={28} size="second" tone="soft" textAlign="center" />
    </box>
    <Actions>
      <Button var="btnCancel" kind="neutral" label="取消" />
      <Button var="btnSure" label="确定" />
    </Actions>
    <Button free var="btnClose" skin="btn-close" right={10} top={30} />
  </Dialog>
);

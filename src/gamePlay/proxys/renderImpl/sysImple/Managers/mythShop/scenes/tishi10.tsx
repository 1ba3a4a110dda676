/*
 * Lays out the dialog for buying all: choices for the kinds of goods that the filter covers, the
 * amount of gold, a choice to skip the dialog next time, and the buttons to cancel or buy.
 */
import { Actions, Amount, Button, Choice, Dialog, Row } from '#kit';

export default (
  <Dialog title="一键购买">
    <richText var="labDesc" width={470} height={60} textAlign="center" />
    <Row width={470}>
      <Choice var="cItem" label="道具" grow />
      <Choice var="cEquip" label="装备" grow />
    </Row>
    <Row width={470}>
      <Choice var="cRune" label="符文" grow />
      <Choice var="cStar4" label="四星英雄碎片" grow />
    </Row>
    <Amount var="labItem" icon="coin-gold" size="head" text="0" />
    <Choice var="cNoTip" label="下次直接购买" />
    <Actions>
      <Button var="btnCancel" kind="neutral" label="取消" />
      <Button var="btnConfirm" label="购买" />
    </Actions>
  </Dialog>
);

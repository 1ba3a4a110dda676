/*
 * Lays out a dialog of actions on one fellow member: a line of text, two centred groups of buttons
 * and a way back. It is layout alone; the parts are reached from outside by their `var` names.
 */
import { Button, Column, Dialog, Row } from '#kit';

/** As many buttons as show, around the middle. */
const Buttons = ({ children }: { children: ReturnType<typeof Button>[] }) => (
  <box width={470} height={80}>
    <Row live centerX={0} y={0} height={80} gap={24}>
      {children}
    </Row>
  </box>
);

/**
 * The three buttons of the first group and the two of the second are centred apart from each
 * other.
 */
export default (
  <Dialog title="同门">
    <label var="labJob" width={470} height={32} size="name" tone="soft" textAlign="center" />
    <Buttons>
      <Button var="btnInfo" kind="mist" label="看看" />
      <Button var="btnRaise" kind="neutral" label="升副宗主" />
      <Button var="btnLower" kind="neutral" label="降为同门" />
    </Buttons>
    <Buttons>
      <Button var="btnExpel" kind="negative" label="请离宗门" />
      <Button var="btnMaster" kind="neutral" label="传位" />
    </Buttons>
    <Column width={470} align="center">
      <Button var="btnClose" kind="neutral" small label="返回" />
    </Column>
  </Dialog>
);

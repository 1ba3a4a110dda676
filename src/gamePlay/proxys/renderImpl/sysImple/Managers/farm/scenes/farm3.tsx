/*
 * Shows two cards in one dialog: the tabs pick a card, and the same title, lines, rewards and
 * price button serve both, so a change of tab means filling them all again. The got mark starts
 * hidden beside the rewards.
 */
import { PlacedDialog, PriceButton, place, SubTabs } from '#kit';
import itemCell from '#scenes/itemCell';

/**
 * One benefit of a card. Five lines of 44 fill the list's height of 220 exactly.
 */
const line = (
  <box width={520} height={44}>
    <picture skin="check-on" {...place(0, 6, 32, 32)} />
    <richText name="desc" {...place(46, 8, 470, 30)} />
  </box>
);

/** The farm's two cards. */
export default (
  <PlacedDialog width={700} height={800} title="药圃卡">
    <SubTabs var="tabCard" x={200} y={100} width={300} items={['月卡', '永久卡']} />
    <label var="labTtitle" {...place(60, 184, 580, 48)} size="title" brush textAlign="center" />
    <list var="listDesc" cell={line} rows={5} {...place(110, 244, 520, 220)} />
    <label {...place(60, 468, 580, 32)} size="second" tone="soft" textAlign="center" text="激活即得" />
    <list var="listRwd" cell={itemCell} columns={3} rows={1} gapX={16} {...place(184, 504, 340, 100)} />
    <picture var="got" skin="check-on" {...place(530, 530, 48, 48)} visible={false} />
    <PriceButton var="btnGet" {...place(240, 616, 220, 80)} label="" />
    <label var="labTip" {...place(60, 700, 580, 28)} size="second" tone="soft" textAlign="center" />
  </PlacedDialog>
);

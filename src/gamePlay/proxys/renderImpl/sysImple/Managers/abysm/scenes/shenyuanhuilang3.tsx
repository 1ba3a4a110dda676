/*
 * Lays out the window shown before a battle: the foes on top, then recommended and own strength,
 * the rewards, and two buttons for arranging the line-up or starting the fight. Its lists take
 * their cells from the two constants here.
 */
import { FoeCell } from '#classes';
import { Button, ItemBox, place, TitlePlate, whole } from '#kit';

/**
 * The dark picture lies behind the item, so a place without a foe still shows as an empty cell.
 * Six cells with gaps of 6 take 534 of the list's 536.
 */
const foe = (
  <FoeCell width={84} height={84}>
    <picture skin="cell-empty-dark" {...whole} />
    <ItemBox name="ctn" side={84} />
  </FoeCell>
);

/**
 * Has no picture behind it, unlike a foe's cell: the rewards are centred, and unused places need
 * not show.
 */
const gift = (
  <box width={84} height={84}>
    <ItemBox name="ctn" side={84} />
  </box>
);

/** A stage of the corridor, before its battle. */
export default (
  <box width={680} height={640}>
    <picture var="imgBg" skin="dialog" left={0} right={0} top={12} bottom={0} />
    <TitlePlate centerX={0} top={0} width={360} height={66} var="labName" />
    <Button var="btnClose" skin="btn-close" right={-10} top={10} />
    <label var="labTip" {...place(60, 90, 560, 30)} size="second" bold tone="notice" textAlign="center" />
    <list var="listCard" cell={foe} columns={6} rows={1} gapX={6} {...place(72, 132, 536, 84)} />
    <box var="boxCp" {...place(72, 228, 536, 40)}>
      <label {...place(0, 6, 110, 28)} tone="soft" text="推荐战力" />
      <label var="labRecCP" {...place(110, 2, 130, 36)} size="name" bold />
      <label {...place(270, 6, 110, 28)} tone="soft" text="我方战力" />
      <label var="labMyCP" {...place(380, 2, 150, 36)} size="name" bold />
    </box>
    <label var="boxZhenfa" {...place(72, 270, 536, 28)} size="second" tone="soft" textAlign="center" />
    <label {...place(72, 306, 536, 32)} size="name" bold textAlign="center" text="通关奖励" />
    <list centred var="listRwd" cell={gift} columns={6} rows={1} gapX={6} {...place(72, 358, 536, 84)} />
    <label var="labStar" {...place(60, 458, 560, 28)} size="second" tone="soft" textAlign="center" />
    <Button var="btnWipe" kind="neutral" x={96} y={500} width={220} label="布阵" />
    <Button var="btnCha" x={364} y={500} width={220} label="挑战" />
  </box>
);

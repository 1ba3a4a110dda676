/*
 * Lays out a panel that shows a rival: a duel scene on top, what a win and a loss bring, the
 * rival's teams, and three buttons. The `team` template holds a list that repeats `hero`, so cells
 * nest two deep. The empty growing box takes the height that is left, which keeps the buttons at
 * the lower end.
 */
import { CardGrid, ViewSwitcher, ZhuwangAdversaryCell } from '#classes';
import { Button, Caption, Duel, FullPanel, ItemBox, place, Stakes } from '#kit';

/**
 * Six of these with gaps of 8 take 436 of the 440 that the `cards` list has.
 */
const hero = (
  <CardGrid width={66} height={66}>
    <ItemBox name="ctn" side={66} />
  </CardGrid>
);

/**
 * At a height of 96, three rows and two gaps of 12 make exactly the 312 of `listTeam`.
 */
const team = (
  <ZhuwangAdversaryCell width={678} height={96}>
    <picture skin="row" left={0} right={0} top={0} bottom={0} />
    <label name="name" {...place(22, 14, 120, 36)} size="name" bold />
    <label name="cp" {...place(22, 50, 140, 32)} bold tone="notice" />
    <box name="boxZhenfa" {...place(150, 20, 56, 56)}>
      <ViewSwitcher />
      <label name="0" {...place(0, 0, 56, 56)} />
    </box>
    <list name="cards" cell={hero} columns={6} gapX={8} {...place(216, 15, 440, 66)} />
  </ZhuwangAdversaryCell>
);

/** Whoever was found, with all their teams. */
export default (
  <FullPanel title="寻对手" coins={[]} back="btnClose">
    <Duel art="battleTowerInside" var="boxDuel" high={560}>
      <Caption var="labWait" centerX={0} top={240} width={500} height={44} size="head" />
    </Duel>
    <box height={68}>
      <label {...place(10, 18, 60, 32)} bold text="胜得" />
      <Stakes var="listWin" side={68} x={74} y={0} />
      <label {...place(358, 18, 60, 32)} bold text="负得" />
      <Stakes var="listLose" side={68} x={422} y={0} />
    </box>
    <list var="listTeam" height={312} cell={team} gapY={12} />
    <box grow />
    <box height={84} mouseThrough>
      <Button var="btnTeam" kind="neutral" {...place(30, 0, 190, 80)} label="布阵" />
      <Button var="btnFind" kind="mist" {...place(244, 0, 190, 80)} label="再寻" />
      <Button var="btnFight" {...place(458, 0, 190, 80)} label="上台" />
    </box>
  </FullPanel>
);

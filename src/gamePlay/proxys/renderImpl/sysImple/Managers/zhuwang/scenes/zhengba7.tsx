/*
 * Lays out a dialog that lists the fights of a series. Templates nest: a fight holds two teams,
 * and a team holds a grid of heroes, a label and a verdict.
 */
import { CardGrid, ViewSwitcher, ZhuwangDetailVideoCell, ZhuwangTeamBox } from '#classes';
import { Button, ItemBox, PlacedDialog, place, Verdict, whole } from '#kit';

/**
 * Three columns take 226 of 240, and two rows with a gap of 8 fill the 148 height of the `cards`
 * list.
 */
const hero = (
  <CardGrid width={70} height={70}>
    <ItemBox name="ctn" side={70} />
  </CardGrid>
);

/**
 * The name tells the two sides of a fight apart, since their inner names are the same. Both
 * verdicts lie at one spot in `res`, so one has to be shown at a time.
 */
const team = (name: string, x: number) => (
  <ZhuwangTeamBox name={name} {...place(x, 50, 240, 196)}>
    <list name="cards" cell={hero} columns={3} gapX={8} gapY={8} {...place(0, 0, 240, 148)} />
    <label name="cp" {...place(0, 156, 170, 34)} bold tone="notice" />
    <box name="res" {...place(184, 150, 48, 48)}>
      <ViewSwitcher />
      <Verdict won name="win" width={48} height={48} />
      <Verdict won={false} name="lose" width={48} height={48} />
    </box>
  </ZhuwangTeamBox>
);

/**
 * The left team ends at 257 and the right one begins at 384; the sign between them takes 270 to
 * 370.
 */
const fight = (
  <ZhuwangDetailVideoCell width={640} height={340}>
    <picture skin="card" {...whole} />
    <label name="cha" {...place(17, 12, 150, 32)} bold />
    <label name="def" {...place(384, 12, 150, 32)} bold />
    <label name="round" {...place(250, 12, 140, 32)} size="second" tone="soft" textAlign="center" />
    {team('boxLeft', 17)}
    <label {...place(270, 100, 100, 60)} size="big" brush textAlign="center" text="对" />
    {team('boxRight', 384)}
    <Button name="btnData" kind="neutral" small {...place(150, 256, 150, 68)} label="战报" />
    <Button name="btnLook" kind="mist" small {...place(340, 256, 150, 68)} label="回放" />
  </ZhuwangDetailVideoCell>
);

/** The fights of a series. */
export default (
  <PlacedDialog width={740} height={880} title="各队战报">
    <list var="listFight" cell={fight} scroll="vertical" gapY={12} x={50} top={96} bottom={70} width={640} />
  </PlacedDialog>
);

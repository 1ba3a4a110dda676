import { ThreeRealmsSeasonCell, ViewSwitcher } from '#classes';
import { PlacedDialog, place, whole } from '#kit';

const camps = [0, 1, 2, 3, 4, 5] as const;
const camp = (
  <ThreeRealmsSeasonCell width={76} height={76}>
    <box name="campBox" width={76} height={76}>
      <ViewSwitcher />
      {camps.map((i) => (
        <picture name={`${i}`} skin={`camp-${i}`} width={76} height={76} />
      ))}
    </box>
  </ThreeRealmsSeasonCell>
);

const week = (words: string, list: string, x: number, isNow = false) => (
  <box {...place(x, 0, 276, 136)}>
    <picture skin={isNow ? 'row-selected' : 'row'} {...whole} />
    <label {...place(21, 10, 240, 32)} size="name" bold text={words} />
    <list var={list} cell={camp} columns={3} gapX={10} {...place(14, 48, 248, 76)} />
  </box>
);

/** What is special in this season. */
export default (
  <PlacedDialog width={700} height={620} title="赛季特性">
    <label var="title" {...place(65, 92, 570, 48)} size="title" brush textAlign="center" />
    <richText var="seasonHtml" {...place(75, 148, 550, 130)} />
    <richText var="html" {...place(75, 290, 550, 66)} size="second" textAlign="center" />
    <box {...place(65, 372, 570, 140)}>
      {week('本周', 'nowWeekList', 0, true)}
      <box var="nextWeekBox" {...place(0, 0, 570, 136)}>
        {week('下周', 'nextWeekList', 294)}
      </box>
    </box>
  </PlacedDialog>
);

/*
 * Builds the pieces that several scenes of this folder share, such as the option cell of both
 * question panels and the four areas of the compass. Strength and Area spread the caller's props
 * after their own, so a position is added and a width or ground given there wins. In the cells,
 * names are the link to the code: ShanHaiJingAnswerCell looks up choose, Unselected, result_t and
 * the others by them. The order of children matters too, as later ones are painted on top: in an
 * option, choose covers Unselected, and the texts stay above both.
 */
import { CoinIcon, Purse, ShanHaiJingAnswerCell, ShanHaiJingAreaCell, ShanHaiJingChapterTipsCell1 } from '#classes';
import type { Common } from '#kit';
import { Caption, place, whole } from '#kit';

/**
 * Goes to Purse as its id. Strength is the one piece here that uses it, so every scene showing
 * Strength follows a change of this number.
 */
const ENERGY = 52;

/** The land of a chapter goes down on taller phones, by this part of what they show more. */
export const LOWER = 0.35;

/** The strength for travels. */
export const Strength = (at: Common) => (
  <Purse id={ENERGY} width={214} height={48} ground="ink" mouseEnabled {...at}>
    <picture skin="pill" {...whole} />
    <picture name="icon" skin="icon/boots_667180.png" x={4} y={4} width={40} height={40}>
      <CoinIcon />
    </picture>
    <label name="count" left={50} right={40} centerY={0} bold />
    <label name="add" right={12} width={24} centerY={-1} size="head" bold tone="notice" text="+" />
  </Purse>
);

/** An area in its frame, 150 wide, with its name below. */
export const Area = (props: Common & { var: string }) => (
  <ShanHaiJingAreaCell width={150} height={180} ground="ink" {...props}>
    <picture name="imgIcon" {...place(0, 0, 150, 150)} mouseEnabled />
    <box name="imgMask" {...place(9, 9, 132, 132)} mouseEnabled={false} />
    <Caption name="labCompletedPercent" {...place(8, 50, 82, 50)} size="title" textAlign="right" />
    <label {...place(94, 63, 30, 30)} size="second" bold outline="dark" text="%" />
    <picture skin="sign" {...place(5, 140, 140, 40)} />
    <label name="labName" {...place(5, 140, 140, 40)} size="second" bold textAlign="center" />
    <picture name="imgTip" skin="red-dot" {...place(124, 2, 28, 28)} visible={false} />
  </ShanHaiJingAreaCell>
);

/** What can be met in an area, of one kind. */
export const explored = (
  <ShanHaiJingChapterTipsCell1 width={540} height={74}>
    <picture name="imgBG" skin="row" {...whole} />
    <label name="labEvent" {...place(18, 8, 90, 30)} bold />
    <label name="labDesc" {...place(18, 38, 500, 28)} size="second" />
    <label name="lab" {...place(112, 8, 90, 30)} size="second" text="探索度" />
    <label name="labEachValue" {...place(178, 8, 80, 30)} size="second" bold />
    <label name="labEventProgress" {...place(420, 8, 100, 30)} bold textAlign="right" />
  </ShanHaiJingChapterTipsCell1>
);

/** An option of a question. */
export const option = (
  <ShanHaiJingAnswerCell width={540} height={76} mouseEnabled>
    <picture skin="card-dark" {...whole} />
    <picture name="Unselected" skin="radio-off" {...place(484, 22, 32, 32)} />
    <picture name="choose" skin="card-parchment" {...whole} />
    <label name="option" {...place(24, 0, 40, 76)} size="name" bold />
    <label name="title" {...place(64, 0, 290, 76)} size="name" />
    <label name="assistCnt" {...place(344, 0, 130, 76)} size="second" textAlign="right" />
    <picture name="result_t" skin="check-on" {...place(480, 18, 40, 40)} />
    <label name="result_f" {...place(480, 16, 40, 44)} size="head" bold tone="lack" textAlign="center" text="×" />
  </ShanHaiJingAnswerCell>
);

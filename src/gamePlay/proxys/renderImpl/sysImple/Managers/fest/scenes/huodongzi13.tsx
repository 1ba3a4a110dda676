/*
 * Builds the page of a prize wheel: twelve plates in a ring, the count to the next grand prize or
 * the button `btnFRJL` in the middle, and the draw buttons at the foot. `Plate` works out its own
 * place from its number, so the ring is made by counting from 0 to `PLATES` - 1. `Round` makes the
 * two side buttons, and `Badge` the marks for the upper two tiers. Parts with `var` belong to the
 * page; those with `name` repeat within each plate.
 */
import { AtFoot, FestDiscCell, GrowWithParent, ViewSwitcher } from '#classes';
import {
  Button,
  Caption,
  DrawButtons,
  Help,
  ItemBox,
  LotteryStage,
  Progress,
  place,
  RedDot,
  SHEET,
  Shine,
  whole,
} from '#kit';
import itemCell from '#scenes/itemCell';

const PLATES = 12;
/**
 * Centre of the ring and of what lies in it: `boxSure` has 229 + 220 / 2 = 339 and 346 + 112 / 2 =
 * 402. Move them together.
 */
const MIDDLE = [339, 402] as const;
/**
 * Distance from the centre of the ring to the centre of a plate, sideways; `HIGH` is the same up
 * and down. Unequal values would make an oval.
 */
const WIDE = 254;
const HIGH = 254;
const SIDE = 120;

/**
 * Both badges of a plate lie at the same spot, so just one of them can be readable at a time.
 */
const Badge = ({ name, text }: { name: string; text: string }) => (
  <picture name={name} skin="badge" {...place(0, 0, 56, 28)}>
    <label {...whole} size="note" bold color="#FFFFFF" textAlign="center" text={text} />
  </picture>
);

/** From the top on, as clocks go. */
const Plate = ({ number }: { number: number }) => {
  // Sine goes to x and minus cosine to y, which starts at the top and runs clockwise. Half of
  // `SIDE` is taken off because `place` wants the corner: plate 0 lands at (279, 88), plate 3 at
  // (533, 342).
  const turn = (2 * Math.PI * number) / PLATES;
  const x = Math.round(MIDDLE[0] + WIDE * Math.sin(turn) - SIDE / 2);
  const y = Math.round(MIDDLE[1] - HIGH * Math.cos(turn) - SIDE / 2);
  return (
    <FestDiscCell var={`box${number}`} {...place(x, y, SIDE, SIDE)} mouseEnabled>
      <picture skin="ui/fest/tossPlate.png" {...whole} />
      <picture name="imgtip" skin="btn-plus" {...place(36, 36, 56, 56)} alpha={0.85} />
      <ItemBox name="ctn" side={76} x={26} y={26} />
      <picture name="imgEff" skin="cell-selected" {...place(10, 10, 108, 108)} visible={false} />
      <box name="boxTier" {...place(36, 98, 56, 28)}>
        <ViewSwitcher />
        <Badge name="1" text="大奖" />
        <Badge name="2" text="二等" />
      </box>
    </FestDiscCell>
  );
};

/**
 * The shine and the red dot hang on the button's name, so renaming a button here also takes its
 * extra away.
 */
const Round = ({ name, x, label, picture }: { name: string; x: number; label: string; picture: string }) => (
  <Button var={name} skin="btn-round" x={x} y={84} width={76} height={76}>
    {name === 'btnGift' && <Shine />}
    <picture skin={picture as 'chest'} {...place(13, 12, 50, 50)} />
    <Caption {...place(-22, 72, 120, 28)} size="second" text={label} />
    {name === 'btnLibao' && <RedDot var="imgTipRwd" />}
  </Button>
);

/** A wheel with twelve prizes. */
export default (
  <LotteryStage art="ui/fest/ropeToss.webp" artAt={place(0, 0, 678, 1500)} foot="#241017">
    <Help var="btnIntro" {...place(602, 4, 72, 72)} />
    {Array.from({ length: PLATES }, (_, i) => (
      <Plate number={i} />
    ))}
    <Round name="btnLibao" x={14} picture="chest" label="抛绳礼" />
    <Caption var="labJinDu" {...place(-8, 186, 120, 26)} size="second" />
    <Progress var="progBar" skin="progress-gold" {...place(8, 214, 88, 16)} />
    <Round name="btnGift" x={588} picture="nav-bag" label="彩绳" />
    <box var="boxSure" {...place(229, 346, 220, 112)} mouseThrough>
      <label {...place(0, 0, 220, 30)} bold color="#5A3E22" textAlign="center" text="大奖最多再抛" />
      <label var="labStr" {...place(0, 30, 220, 52)} size="big" brush color="#B23A1E" textAlign="center" />
      <label {...place(0, 84, 220, 28)} size="second" color="#5A3E22" textAlign="center" text="次" />
    </box>
    <Button var="btnFRJL" x={239} y={366} width={200} label="放上彩头" dot="imgTipFill" />
    <box {...place(0, 762, 678, 112)} anchorX={0.5} mouseThrough>
      <GrowWithParent design={SHEET} most={1.3} />
      <AtFoot share={0.25} />
      <Caption {...place(189, -6, 300, 36)} size="second" tone="gilt" text="今年的好彩头" />
      <list var="listZSItem" {...place(124, 32, 430, 80)} columns={5} gapX={8} cell={itemCell} scaleX={1} />
    </box>
    <box left={0} right={0} bottom={0} height={140} mouseThrough>
      <DrawButtons
        x={24}
        y={0}
        buttons={['btnGet1', 'btnGet10']}
        dots={['imgTipFree', 'imgTipTen']}
        words={['抛一次', '抛十次']}
      />
    </box>
  </LotteryStage>
);

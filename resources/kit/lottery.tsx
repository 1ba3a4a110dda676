import { AtFoot, CoinIcon, CountComp, EventBanner, GrowWithParent, LineBox, ListNullShow, OddsButton } from '#classes';
import { Button, Caption, RedDot } from './basics';
import type { Common, Place } from './controls';
import type { SceneElement } from './element';
import { ItemBox } from './lists';
import { Cost } from './money';
import { Page } from './panel';
import { place, whole } from './place';
import { Scenery } from './scenery';

/** How high the sheet of an event is. */
export const SHEET = 1050;

interface LotteryStageProps {
  /** A picture behind all, and where it lies: what stands out is cut off. */
  art: string;
  artAt: ReturnType<typeof place>;
  /** Its colour at the foot: on taller phones the sheet goes on below it. */
  foot?: string;
  /** How far the picture sinks into that colour. */
  dim?: number;
  /** Taller phones show the picture larger, and less of its sides. */
  grows?: boolean;
  /** The picture goes down on them, by this part of what they show more: `<Beside y={lower * SHEET}>` goes with it. */
  lower?: number;
  /** What stands in the picture and grows with it, between `x` 74 and 604. */
  living?: Common['children'];
  children?: Common['children'];
}

/**
 * The whole sheet of an event for a lottery. Its name and the time left stand above, down to `y` 70. A picture keeps its size where
 * prizes lie on its spots.
 */
export const LotteryStage = ({
  art,
  artAt,
  foot = '#101425',
  dim = 0,
  living,
  lower = 0,
  grows = !!living,
  children,
}: LotteryStageProps): SceneElement => (
  <Page gap={0}>
    <box grow ground="ink" mouseThrough>
      <label bgColor={foot} {...whole} />
      <panel {...whole} mouseThrough>
        {grows ? (
          <box {...place(0, 0, 678, SHEET)} anchorX={0.5} mouseThrough>
            <GrowWithParent design={SHEET} />
            <Scenery skin={art as 'panel'} {...artAt} />
            {living}
          </box>
        ) : (
          <box {...place(0, 0, 678, SHEET)} mouseThrough>
            {lower > 0 && <AtFoot share={lower} />}
            {/* Above it, its own upper lines upside down. */}
            {lower > 0 && <picture skin={art as 'panel'} {...artAt} y={1} scaleY={-1} />}
            <Scenery skin={art as 'panel'} {...artAt} />
          </box>
        )}
      </panel>
      {dim > 0 && <label bgColor={foot} {...whole} alpha={dim} />}
      <EventBanner name="banner" {...place(0, 0, 678, 70)} ground="ink" mouseThrough>
        <label name="labName" {...place(24, 6, 250, 60)} size="title" brush tone="title" outline="dark" />
        <picture name="boxTime" skin="pill" {...place(282, 15, 230, 44)}>
          <picture skin="icon/hourglass_3.png" {...place(10, 6, 32, 32)} />
          <label name="labTickAct" {...place(52, 7, 166, 30)} bold />
        </picture>
      </EventBanner>
      {children}
    </box>
  </Page>
);

/** What keeps its size beside something in a picture that grows: it stands as much lower. */
export const Beside = ({ y, children }: { y: number; children: Common['children'] }): SceneElement => (
  <box {...place(0, 0, 678, 1)} mouseThrough>
    <AtFoot share={y / SHEET} />
    {children}
  </box>
);

interface BroadProps {
  /** Its largest scale: the sheet has no more room beside it. */
  most: number;
  /** How far it goes down with the foot of the sheet, from 0 to 1. */
  share: number;
  anchorX?: number;
  children: Common['children'];
}

/** What takes the whole width: taller phones show it a little larger, and in the middle of its room. */
export const Broad = ({ anchorX = 0.5, children, most, share }: BroadProps): SceneElement => (
  <box {...place(0, 0, 678, SHEET)} anchorX={anchorX} mouseThrough>
    <GrowWithParent design={SHEET} most={most} />
    <AtFoot share={share} />
    {children}
  </box>
);

/** Leads to what a draw can give and how often; its panel sets `odds`. */
export const Odds = ({ var: name = 'btnOdds', ...at }: Place & { var?: string }): SceneElement => (
  <OddsButton var={name} width={112} height={52} mouseEnabled mouseThrough={false} ground="ink" {...at}>
    <picture skin="pill" {...place(8, 6, 96, 40)} />
    <label {...place(8, 11, 96, 30)} size="second" bold textAlign="center" text="概率" />
  </OddsButton>
);

interface DrawButtonsProps extends Omit<Place, 'free'> {
  /** Fields of both buttons, their red dots and their costs. */
  buttons?: readonly [one: string, ten: string];
  dots?: readonly [one: string, ten: string];
  costs?: readonly [one: string, ten: string];
  /** Field of what stands in place of the first cost while a draw is free. */
  free?: string;
  words?: readonly [one: string, ten: string];
  /** Field of what leads to the odds; null where its window tells them in a way of its own. */
  odds?: string | null;
}

/** The two buttons of a lottery, on ink: one draw and ten, with what they take, and the odds between them. */
export const DrawButtons = ({
  buttons = ['btn1', 'btn10'],
  dots = ['tipOne', 'tipTen'],
  costs = ['boxCost1', 'boxCost10'],
  free = 'labFree',
  words = ['抽一次', '抽十次'],
  odds = 'btnOdds',
  ...at
}: DrawButtonsProps): SceneElement => (
  <box width={630} height={126} ground="ink" mouseThrough {...at}>
    {odds && <Odds var={odds} x={259} y={-6} />}
    {[0, 300 + 30].map((x, i) => (
      <box {...place(x, 0, 300, 126)} mouseThrough>
        <Cost var={costs[i]} x={78} y={0} />
        {!i && (
          <picture var={free} skin="pill" {...place(78, 0, 140, 40)} visible={false}>
            <label {...whole} bold tone="gain" textAlign="center" text="本次免费" />
          </picture>
        )}
        <Button var={buttons[i]} kind={i ? 'confirm' : 'neutral'} x={0} y={46} width={300} label={words[i]}>
          <RedDot quiet={i > 0} var={dots[i]} />
        </Button>
      </box>
    ))}
  </box>
);

interface NextGoalProps extends Place {
  /** Fields: the whole, which leads to all goals, its item, "12/50" and the red dot. */
  box?: string;
  icon?: string;
  progress?: string;
  dot?: string;
}

/** The next gift for so many draws. */
export const NextGoal = ({
  box = 'imgItem',
  icon = 'iconTarget',
  progress = 'labPro',
  dot = 'imgTip',
  ...at
}: NextGoalProps): SceneElement => (
  <box var={box} width={96} height={124} ground="ink" mouseEnabled {...at}>
    <ItemBox var={icon} side={88} x={4} y={0} mouseEnabled={false} />
    <Caption var={progress} {...place(-17, 92, 130, 30)} />
    <RedDot var={dot} right={-2} top={-6} />
  </box>
);

interface WinStripProps {
  /** Fields of the lines, and of the words that lead to all. */
  list?: string;
  all?: string;
  dark?: boolean;
}

/** The two newest wins, below the name of the event. */
export const WinStrip = ({ list = 'listRecord', all = 'labRecord', dark = false }: WinStripProps): SceneElement => (
  <box {...place(20, 76, 638, 88)} ground={dark ? 'ink' : 'paper'} mouseThrough>
    <picture skin={dark ? 'card-dark' : 'card'} {...whole} />
    <WinList var={list} {...place(16, 8, 510, 66)} ground={dark ? 'ink' : 'paper'} />
    <label var={all} {...place(530, 8, 100, 72)} bold tone="gain" textAlign="center" mouseEnabled text="全部记录" />
  </box>
);

/** How much the player has of what an event's tasks bring, on its banner: the item of this `id`, or the one that code names. */
export const HeldItem = ({ id }: { id?: number }): SceneElement => (
  <CountComp free var="itemCount" id={id} {...place(290, 138, 150, 44)} ground="ink">
    <picture skin="pill" {...whole} />
    <picture name="icon" {...place(8, 4, 36, 36)}>
      <CoinIcon />
    </picture>
    <label name="count" {...place(52, 7, 88, 30)} bold />
  </CountComp>
);

/** Lines about who won what. */
export const WinList = ({ ground = 'paper', size = 'body', ...props }: Common & { size?: 'body' | 'second' }) => {
  const words = (
    <label
      centerX={0}
      centerY={0}
      width={300}
      height={30}
      tone="off"
      textAlign="center"
      text="还没有记录"
      visible={false}
    />
  );
  const height = size === 'body' ? 36 : 30;
  return (
    <box {...props} var={undefined}>
      <ListNullShow
        var={props.var}
        {...whole}
        height={props.height}
        gapY={0}
        scroll="vertical"
        _target={words}
        cell={
          <LineBox width={Number(props.width)} height={height} ground={ground}>
            <richText name="line" x={0} y={2} width={Number(props.width)} height={height - 4} size={size} />
          </LineBox>
        }
      />
      {words}
    </box>
  );
};

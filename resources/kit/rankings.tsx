import { ItemCell, ModelBox, RankRewardCell, RankTierCell, RankTop3Cell, ViewSwitcher } from '#classes';
import { Button, TitlePlate } from './basics';
import type { Common } from './controls';
import type { SceneElement } from './element';
import { ItemBox } from './lists';
import type { Root } from './panel';
import { whole } from './place';
import { Sight } from './scenery';
import { gaps, stage } from './style';

const WIDTH = stage.width - 2 * gaps.margin;

/** One of the first three on a plinth, whose top is at y = 0 of its picture's foot. */
const plinth = (
  as: TopCell | undefined,
  place: number,
  x: number,
  y: number,
  size: number,
  height = 280,
  picture?: `ui/${string}`,
): SceneElement => {
  const Cell = as ?? RankTop3Cell;
  const words = { left: 22, right: 22, textAlign: 'center' } as const;
  return (
    <Cell var={`box${place - 1}`} x={x} y={y} width={230} height={height} ground="ink" mouseThrough>
      <picture skin={`ui/arena/plinth${place}.png`} width={230} height={height} />
      {picture ? (
        <picture skin={picture} x={115 - 110 * size} y={34 - 212 * size} width={220 * size} height={212 * size} />
      ) : (
        <box name="model" x={115} y={28} width={1} height={1} scaleX={size} scaleY={size}>
          <ModelBox flip={place === 3} />
        </box>
      )}
      <picture skin={`rank-${place}` as 'rank-1'} x={85} y={34} width={60} height={60} />
      {/* No wider than the banner, also with the mark of a server. */}
      <label name="name" {...words} left={40} right={40} y={92} height={30} size="second" bold />
      <label name="point" {...words} y={122} height={28} size="second" tone="notice" />
      {picture ? (
        <label name="note" {...words} y={152} height={28} size="second" tone="soft" />
      ) : (
        <picture name="title" centerX={0} y={152} width={150} height={34} />
      )}
    </Cell>
  );
};

type TopCell = (props: Common) => SceneElement;

interface RankingProps extends Root {
  title: string;
  /** The class of the first three, `box0` to `box2`: `RankTop3Cell` if not given. */
  as?: TopCell;
  children?: Common['children'];
}

/**
 * A ranking: the first three as figures on plinths, below them a sheet for what you put there. Whoever is no person has `pictures`, and
 * a "note" in place of a title.
 */
export const RankingPanel = ({
  as,
  children,
  pictures = [],
  title,
  ...root
}: RankingProps & { pictures?: readonly `ui/${string}`[] }): SceneElement => (
  <box width={stage.width} height={stage.height} top={0} bottom={0} decoration="无" {...root}>
    <label bgColor="#F3E3BE" {...whole} />
    <picture skin="ui/arena/summit.webp" width={stage.width} height={900} />
    {plinth(as, 2, 22, 490, 1.1, 280, pictures[1])}
    {plinth(as, 3, 498, 502, 1.1, 280, pictures[2])}
    {plinth(as, 1, 260, 446, 1.3, 280, pictures[0])}
    <picture skin="shade-top" width={stage.width} height={150} />
    <Button var="btnClose" skin="btn-back" x={14} y={14} />
    <TitlePlate text={title} />
    <picture skin="panel" left={0} right={0} top={686} bottom={0} />
    <box flow="column" gap={gaps.rows} left={gaps.margin} right={gaps.margin} top={712} bottom={32}>
      {children}
    </box>
  </box>
);

/** How high the tops of a podium's plinths stand above the ground, and where. */
const places = [
  [260, 430],
  [22, 354],
  [498, 338],
] as const;
/** So much of their feet the sheet covers. */
const FEET = 16;
/** Of the picture behind them. */
const SUMMIT = { width: 900, height: 1080 };

/** The first three alone, on high plinths. With `honours` others can worship them: `btnWorship0`, how often `labWorship0`. */
export const PodiumPanel = ({
  as,
  children,
  honours = false,
  sheet,
  title,
  ...root
}: RankingProps & {
  honours?: boolean;
  /** Height of the sheet at the foot. */
  sheet: number;
}): SceneElement => {
  const ground = stage.height - sheet + FEET;
  const grown = (ground + FEET) / SUMMIT.height;
  return (
    <box width={stage.width} height={stage.height} top={0} bottom={0} decoration="无" {...root}>
      <label bgColor="#F3E3BE" {...whole} />
      {/* Tablets show what lies beside it. */}
      <panel {...whole} mouseEnabled={false}>
        <Sight sheet={sheet - FEET}>
          <picture
            skin="ui/arena/summit.webp"
            x={(stage.width - SUMMIT.width * grown) / 2}
            width={SUMMIT.width * grown}
            height={SUMMIT.height * grown}
          />
        </Sight>
      </panel>
      <box left={0} right={0} bottom={sheet - FEET} height={ground} mouseThrough>
        {([1, 2, 0] as const).map((i) => {
          const [x, high] = places[i];
          return plinth(as, i + 1, x, ground - high, i ? 1.7 : 2.1, high);
        })}
        {honours &&
          places.map(([x, high], i) => (
            <box x={x} y={ground - high + 196} width={230} height={110} ground="ink" mouseThrough>
              <picture var={`imgThumb${i}`} skin="mark-thumb" x={66} y={0} width={30} height={30} />
              <label var={`labWorship${i}`} x={102} y={0} width={110} height={30} size="second" bold tone="notice" />
              <Button
                var={`btnWorship${i}`}
                dot={`imgTip${i}`}
                kind="gold"
                small
                x={45}
                y={36}
                width={140}
                height={64}
                label="膜拜"
              />
            </box>
          ))}
      </box>
      <picture skin="panel" left={0} right={0} bottom={0} height={sheet} />
      <picture skin="shade-top" width={stage.width} height={150} />
      <Button var="btnClose" skin="btn-back" x={14} y={14} />
      <TitlePlate text={title} />
      <box
        flow="column"
        justify="center"
        gap={gaps.inside}
        left={gaps.margin}
        right={gaps.margin}
        bottom={28}
        height={sheet - 56}
      >
        {children}
      </box>
    </box>
  );
};

/** The medals of the first three places: its `ViewSwitcher` shows one of them. */
export const Medals = ({ side = 56, children, ...props }: Common & { side?: number }): SceneElement => (
  <box width={side} height={side} {...props}>
    <ViewSwitcher />
    <picture name="1st" skin="rank-1" width={side} height={side} />
    <picture name="2nd" skin="rank-2" width={side} height={side} />
    <picture name="3rd" skin="rank-3" width={side} height={side} />
    {children}
  </box>
);

interface RankedProps extends Common {
  as: (props: Common) => SceneElement;
  /** Names of the parts, where they differ. */
  medal?: string;
  border?: string;
  score?: string;
  /** The player's own row. */
  own?: boolean;
  /** Nothing stands below the name. */
  isBrief?: boolean;
}

/** Somebody in a ranking: place, face, name, power and points. Pictures or views of the medal stand in `medal`. */
export const RankedRow = ({
  as: Cell,
  border = 'imgBorder',
  children,
  isBrief,
  medal = 'imgRank',
  own,
  score = 'labScore',
  ...props
}: RankedProps): SceneElement => (
  <Cell width={WIDTH} height={84} {...props}>
    <picture skin={own ? 'row-selected' : 'row'} {...whole} />
    {medal.startsWith('img') ? (
      <picture name={medal} x={20} y={14} width={56} height={56} />
    ) : (
      <Medals name={medal} x={20} y={14} visible={!own} />
    )}
    <label
      name="labRank"
      x={4}
      width={88}
      centerY={0}
      height={44}
      size={own ? 'name' : 'head'}
      bold
      textAlign="center"
    />
    <picture name="imgHead" x={104} y={10} width={64} height={64} />
    <picture name={border} skin="avatar-frame" x={97} y={3} width={78} height={78} />
    {/* The longest names fit with the mark of their server where nothing else stands beside them. */}
    <label name="labName" x={190} y={isBrief ? 25 : 10} width={children ? 250 : 312} height={34} size="name" bold />
    {!isBrief && <label name="labCP" x={190} y={46} width={250} height={28} size="second" tone="soft" />}
    <label
      name={score}
      right={22}
      centerY={0}
      width={children ? 180 : 150}
      height={34}
      size="name"
      bold
      textAlign="right"
    />
    {children}
  </Cell>
);

/** Marks the row of a list in which the player is: its class shows or hides both parts. `words` says where "you are here" stands. */
export const mineMark = (words: Common): SceneElement[] => [
  <picture name="imgMine" skin="row-selected" {...whole} visible={false} />,
  <label
    name="labMine"
    height={28}
    size="second"
    bold
    tone="gain"
    textAlign="center"
    text="你在这里"
    visible={false}
    {...words}
  />,
];

interface RankRewardProps extends Partial<Pick<RankedProps, 'as'>>, Common {
  /** How many there are at most: fewer are larger. */
  gifts?: number;
}

const LARGEST_GIFT = 92;

/** What some places of a ranking get: the class fills "boxRank" or "labRank", "listRwd", and marks the player's own row. */
export const RankRewardRow = ({
  as: Cell = RankRewardCell,
  gifts = 5,
  width = WIDTH,
  ...props
}: RankRewardProps): SceneElement => {
  const side = Math.min(LARGEST_GIFT, Math.floor((Number(width) - 186) / gifts - 6));
  const height = side + 26;
  return (
    <Cell width={width} height={height} {...props}>
      <picture skin="row" {...whole} />
      {mineMark({ x: 6, bottom: 6, width: 144 })}
      <Medals name="boxRank" x={38} centerY={0} side={80}>
        <label name="4th" width={80} height={80} size="title" bold textAlign="center" text="4" />
      </Medals>
      <label name="labRank" x={6} width={144} centerY={0} height={44} size="head" bold textAlign="center" />
      <list
        name="listRwd"
        x={160}
        y={13}
        width={Number(width) - 182}
        height={side}
        columns={gifts}
        gapX={6}
        cell={<PreviewItem side={side} />}
      />
    </Cell>
  );
};

/** What some places of an event's ranking get, 124 high: the cells of a list of `RankTier`s. `cell` shows a gift, 100 high. */
export const RankTierRow = ({ cell, width }: { cell: SceneElement; width: number }): SceneElement => (
  <RankTierCell width={width} height={124}>
    <picture skin="row" {...whole} />
    {mineMark({ x: 8, bottom: 4, width: 106 })}
    <picture name="imgRank" x={25} y={20} width={72} height={72} />
    <label name="labRank" x={8} y={34} width={106} height={48} size="head" bold textAlign="center" />
    <list name="listItem" x={124} y={12} width={width - 130} height={100} scroll="horizontal" gapX={8} cell={cell} />
  </RankTierCell>
);

/** An item of a preview, with its count on it. */
export const PreviewItem = ({ side = 80 }: { side?: number }): SceneElement => (
  <ItemCell width={side} height={side}>
    <ItemBox name="imgIcon" side={side} />
    <label name="imgBG" bgColor="#101425" right={3} bottom={4} width={40} height={22} alpha={0.7} />
    <label
      name="labCnt"
      right={8}
      bottom={2}
      width={side - 12}
      height={26}
      size="note"
      bold
      ground="ink"
      textAlign="right"
    />
    <picture name="imgGot" skin="check-on" centerX={0} centerY={0} visible={false} />
  </ItemCell>
);

import { AtFoot, EffBox, HeroLifeCell, ModeDoor, PracticeTowerTop } from '#classes';
import type { Skin } from '#skins';
import { Button, Caption, RedDot, TitlePlate } from './basics';
import type { Common, PictureProps } from './controls';
import type { SceneElement } from './element';
import { GoalList, GoalRow } from './events';
import { Column } from './layout';
import { ItemBox } from './lists';
import type { Root } from './panel';
import { NotchBand } from './panel';
import { place, whole } from './place';
import { PlacedDialog } from './popups';
import { Dusk, FullPicture, Scenery } from './scenery';
import { stage } from './style';

export interface PlaceProps extends Common, Root {
  title: string;
  /** The picture that fills it, such as `ui/modes/pagodaSky.webp`. */
  picture: PictureProps['skin'];
  /** Height of a picture that is higher than the stage: the screen shows its upper part. */
  high?: number;
  /** Field of the button that leaves it; '' when a window around it has one. */
  back?: string;
  /** Field of the round button that explains the rules. */
  help?: string;
  /** What lives in it belongs to spots of the picture: that keeps its height, and taller phones see its last lines go on. */
  fixed?: boolean;
  /** What lives in a fixed picture. */
  living?: Common['children'];
  /** Both go down on taller phones, by this part of what they show more. */
  lower?: number;
  /** What then shows above the picture, soft and without shapes; otherwise its own upper lines upside down. */
  sky?: PictureProps['skin'];
  /** What scrolls in it goes on under the header, and fades there. */
  scrolls?: boolean;
  /** What stays above that. */
  over?: SceneElement;
}

/** So much more the tallest phones show. */
const ABOVE = 760;

/** So low that what stands below the header can be read in any sky. */
const headShade = <picture skin="shade-top" left={0} right={0} top={0} height={240} mouseEnabled={false} />;

/** A mode of battle as a place of its own: one picture from edge to edge, of which taller phones see less of the sides, and what lives in it. */
export const ModePlace = ({
  title,
  picture,
  high,
  back = 'btnClose',
  help = 'btnIntro',
  fixed = false,
  living,
  lower = 0,
  over,
  scrolls = false,
  sky,
  children,
  ...root
}: PlaceProps): SceneElement => (
  <box width={750} height={1334} top={0} bottom={0} ground="ink" decoration="无" mouseEnabled {...root}>
    <Dusk />
    {fixed ? (
      <box {...place(0, 0, stage.width, stage.height)} mouseThrough>
        {lower > 0 && <AtFoot share={lower} />}
        {lower > 0 && !sky && (
          <picture var="imgAbove" skin={picture} {...place(0, 1, stage.width, stage.height)} scaleY={-1} />
        )}
        {sky && <picture skin={sky} {...place(0, 1 - ABOVE, stage.width, ABOVE)} />}
        <Scenery var="imgAdptBg" foot="imgFoot" skin={picture} {...stage} />
        {living}
      </box>
    ) : (
      <FullPicture var="imgAdptBg" skin={picture} height={high ?? root.height} />
    )}
    {!scrolls && headShade}
    {children}
    {scrolls && headShade}
    {over}
    <NotchBand />
    <TitlePlate var="labTitle" text={title} />
    {back && <Button var={back} skin="btn-back" x={14} y={14} />}
    {help && <Button var={help} skin="btn-help" x={660} y={20} />}
  </box>
);

/** The bar at its foot, 150 high. */
export const ModeFoot = ({ children }: { children?: Common['children'] }): SceneElement => (
  <box left={0} right={0} bottom={0} height={150} mouseThrough>
    <picture skin="navbar" {...whole} mouseEnabled />
    {children}
  </box>
);

/** Light that rises behind the picture of a round button which leads to packs. */
export const Shine = (): SceneElement => (
  <box {...place(32, 58, 80, 80)} scaleX={0.24} scaleY={0.24} mouseThrough>
    <EffBox _effID="1067" />
  </box>
);

interface RoundProps extends Common {
  picture: Skin | `ui/${string}` | `icon/${string}`;
  label: string;
  /** Field of its red dot. */
  dot?: string;
  /** Field of a quiet one. */
  hint?: string;
  /** Leads to packs. */
  shines?: boolean;
}

/** A round button with its words below, 84 across: ranking, gifts, line-up. */
export const RoundButton = ({ picture, label, dot, hint, shines, children, ...props }: RoundProps): SceneElement => (
  <Button skin="btn-round" width={84} height={84} hitArea={[-12, -4, 108, 112]} {...props}>
    {shines && <Shine />}
    <picture skin={picture} x={14} y={12} width={56} height={56} />
    <Caption x={-18} y={80} width={120} height={28} size="second" text={label} />
    {children}
    {(dot || hint) && <RedDot quiet={!!hint} var={hint ?? dot} />}
  </Button>
);

const gift = (
  <box width={60} height={60}>
    <ItemBox name="ctn" side={60} />
  </box>
);

const lamp = (
  <box width={30} height={60}>
    <picture skin="ui/modes/doorLampOff.webp" x={-5} y={0} width={40} height={60} />
    <picture name="lit" skin="ui/modes/doorLampLit.webp" x={-5} y={0} width={40} height={60} />
  </box>
);

/** The door to a mode in a list: its place, what it gives and what is left to do today; shut leaves while it is locked. `ModeDoor.ts` fills it. */
export const DoorRow = ({ as: Cell = ModeDoor }: { as?: (props: Common) => SceneElement }): SceneElement => (
  <Cell width={690} height={182} ground="ink" mouseEnabled>
    <picture name="imgBg" {...whole} />
    <picture skin="ui/modes/doorOpen.webp" {...whole} />
    <list name="listLamp" cell={lamp} columns={6} rows={1} gapX={0} x={262} y={16} width={180} height={60} />
    <label name="labName" x={68} y={28} width={250} height={52} size="title" brush tone="title" />
    <richText name="labDesc" x={68} y={80} width={380} height={28} size="second" />
    <list name="listRwd" cell={gift} columns={3} rows={1} gapX={6} x={66} y={110} width={192} height={60} />
    <label name="labToday" x={278} y={124} width={160} height={32} size="second" />
    <box name="imgMask" {...whole}>
      <picture skin="ui/modes/doorShut.webp" {...whole} />
      <picture name="sign" skin="sign" centerX={0} y={100} width={360} height={56}>
        <hBox space={14} centerX={0} centerY={0} height={32}>
          <label name="labClosed" height={32} bold />
          <label name="lev" height={32} bold tone="notice" />
          <label name="day" height={32} bold tone="notice" />
        </hBox>
      </picture>
      <richText name="star" x={360} y={34} width={290} height={28} size="second" textAlign="right" />
      <picture skin="lock" x={324} y={76} width={42} height={42} />
    </box>
    <RedDot name="imgTip" right={-4} top={-4} />
  </Cell>
);

interface GiftRowProps {
  as: (props: Common) => SceneElement;
}

/** A row of `StarGifts`: its class is a `StarGiftCell`. */
export const StarGiftRow = ({ as }: GiftRowProps): SceneElement => <GoalRow as={as} width={580} />;

interface GiftsProps extends Common {
  title: string;
  row: SceneElement;
  height?: number;
  /** Where the list begins. */
  top?: number;
}

/** A window with a list of what stars give. */
export const StarGifts = ({ title, row, height = 980, top = 96, children }: GiftsProps): SceneElement => (
  <PlacedDialog width={700} height={height} title={title}>
    {children}
    <Column x={60} top={top} bottom={64} width={580}>
      <GoalList var="listRwd" cell={row} />
    </Column>
  </PlacedDialog>
);

/** How many stars there are, in the head of `StarGifts`. */
export const StarCount = ({ y = 84 }: { y?: number }): SceneElement => (
  <hBox centerX={0} y={y} height={40} space={6}>
    <picture skin="star" width={36} height={36} />
    <label var="labCount" height={36} size="name" bold tone="notice" />
  </hBox>
);

/** A chest that stars open: its class is a `StarChest`. */
export const ChestCell = ({ as: Cell, width = 180 }: { as: GiftRowProps['as']; width?: number }): SceneElement => (
  <Cell width={width} height={128} ground="ink" mouseEnabled>
    <picture name="rwd" skin="chest" centerX={0} y={0} width={80} height={80} />
    <picture name="rwd1" skin="chest-open" centerX={0} y={0} width={80} height={80} />
    <RedDot name="tip" right={width / 2 - 46} top={-4} />
    <label name="cnt" left={0} right={0} y={100} height={28} size="second" bold textAlign="center" />
  </Cell>
);

interface GalleryProps extends Common {
  title: string;
  /** Field of the list. */
  list: string;
  as: (props: Common) => SceneElement;
  /** Between the doors. */
  gap?: number;
}

/** A place full of doors, each to another mode. */
export const DoorGallery = ({ title, list, as, children, gap = 14 }: GalleryProps): SceneElement => (
  <ModePlace title={title} picture="ui/modes/doorGallery.webp" help="">
    <list
      var={list}
      cell={<DoorRow as={as} />}
      scroll="vertical"
      selectEnabled
      gapY={gap}
      x={30}
      top={118}
      bottom={0}
      width={690}
    />
    {children}
  </ModePlace>
);

/** One of the first three of a tower, 180 wide: higher the better. */
export const Climber = (at: { var: string; x: number; y: number }): SceneElement => (
  <PracticeTowerTop {...at} width={180} height={220} mouseEnabled>
    <picture skin="cell-empty" {...place(52, 19, 76, 76)} />
    <picture name="imgHead" {...place(43, 10, 94, 94)} />
    <picture name="imgBorder" skin="avatar-frame" {...place(33, 0, 114, 114)} />
    <picture name="imgRank" {...place(62, 94, 56, 56)} />
    <label name="labName" left={0} right={0} y={152} height={32} size="name" bold textAlign="center" />
    <label name="labFloor" left={0} right={0} y={184} height={32} bold tone="notice" textAlign="center" />
  </PracticeTowerTop>
);

/** A hero whose wounds stay from fight to fight, 112 high with its life: its class is a `HeroLifeCell`. */
export const HeroLife = ({ as: Cell = HeroLifeCell, ...props }: { as?: GiftRowProps['as'] } & Common): SceneElement => (
  <Cell width={96} height={118} {...props}>
    <picture skin="cell-empty" {...place(2, 2, 92, 92)} />
    <ItemBox name="card" side={92} x={2} y={2} />
    <progressBar name="progHP" skin="hp" {...place(0, 98, 96, 18)} value={1} />
    <Caption name="imgDead" {...place(0, 94, 96, 24)} size="note" tone="lack" text="倒下" />
    <picture name="selectBox" skin="cell-selected" {...place(-5, -5, 106, 106)} visible={false} />
  </Cell>
);

import { ModeDoor } from '#classes';
import type { Skin } from '#skins';
import { Button, RedDot } from './basics';
import type { Common, PictureProps } from './controls';
import type { SceneElement } from './element';
import { ItemBox } from './lists';
import type { Root } from './panel';

const whole = { left: 0, right: 0, top: 0, bottom: 0 };

interface PlaceProps extends Common, Root {
  title: string;
  /** The picture that fills it, such as `ui/modes/pagodaSky.webp`. */
  picture: PictureProps['skin'];
  back?: string;
  /** Field of the round button that explains the rules. */
  help?: string;
  /** What lives in it belongs to spots of the picture: that keeps its height, and taller phones see more ground below. */
  fixed?: boolean;
}

/** A mode of battle as a place of its own: one picture from edge to edge, and what lives in it. */
export const ModePlace = ({
  title,
  picture,
  back = 'btnClose',
  help = 'btnIntro',
  fixed = false,
  children,
  ...root
}: PlaceProps): SceneElement => (
  <box width={750} height={1334} top={0} bottom={0} ground="ink" decoration="无" mouseEnabled {...root}>
    {fixed && <label bgColor="#0E1B24" {...whole} />}
    <picture var="imgAdptBg" skin={picture} {...(fixed ? { x: 0, y: 0, width: 750, height: 1334 } : whole)} />
    {children}
    <picture skin="shade-top" left={0} right={0} top={0} height={150} mouseEnabled={false} />
    <picture skin="title-label" x={235} y={26} width={280} height={66}>
      <label var="labTitle" {...whole} size="title" brush ground="paper" textAlign="center" text={title} />
    </picture>
    <Button var={back} skin="btn-back" x={14} y={14} />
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

interface RoundProps extends Common {
  picture: Skin | `ui/${string}` | `icon/${string}`;
  label: string;
  /** Field of its red dot. */
  dot?: string;
}

/** A round button with its words below, 84 across: ranking, gifts, line-up. */
export const RoundButton = ({ picture, label, dot, ...props }: RoundProps): SceneElement => (
  <Button skin="btn-round" width={84} height={84} {...props}>
    <picture skin={picture} x={14} y={12} width={56} height={56} />
    <label x={-18} y={80} width={120} height={28} size="second" bold outline="dark" textAlign="center" text={label} />
    {dot && <RedDot var={dot} />}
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
      <picture skin="sign" x={165} y={100} width={360} height={56}>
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

/*
 * Fills the shared hunt layout with the tomb's pictures and adds three doors down the right side.
 * The scenery is painted in the order of the list, so the digger stands before the vessel, and
 * floor and lamp come in front of both.
 */
import { floorPlace } from '#art/backdrop/tomb';
import { Button, Caption } from '#kit';
import { HuntPanel, place } from './_hunt';

interface DoorProps {
  name: string;
  y: number;
  picture: 'nav-bag' | `ui/${string}`;
  label: string;
}

/**
 * The column is fixed at x 652, so a door chooses just its height. Its caption ends 108 below its
 * top, which leaves 20 free at the doors' spacing of 128.
 */
const Door = ({ label, name, picture, y }: DoorProps) => (
  <Button var={name} skin="btn-round" {...place(652, y, 84, 84)}>
    <picture skin={picture} {...place(14, 12, 56, 56)} />
    <Caption {...place(-18, 80, 120, 28)} size="second" text={label} />
  </Button>
);

/** The tomb below the fen, a great vessel in it, and who digs. */
export default (
  <HuntPanel
    title="古墓寻宝"
    token="token_640160.png"
    one="掘一铲"
    ten="掘十铲"
    scenery={[
      <picture skin="ui/gumu/tomb.webp" {...place(0, 0, 750, 1334)} />,
      <picture skin="ui/gumu/tombTurf.webp" {...place(0, 0, 750, 320)} />,
      <picture skin="ui/gumu/tombVessel.webp" {...place(146, 450, 460, 470)} />,
      <picture skin="ui/gumu/tombDigger.webp" {...place(72, 606, 240, 260)} />,
      <picture skin="ui/gumu/tombFloor.webp" {...place(...floorPlace)} />,
      <picture skin="ui/gumu/tombLamp.webp" {...place(330, 156, 90, 330)} />,
    ]}
  >
    <Door name="btnLib" y={290} picture="ui/shenbing/book_3.png" label="图鉴" />
    <Door name="btnRec" y={418} picture="nav-bag" label="行囊" />
    <Door name="btnGift" y={546} picture="ui/gumu/chest_7.png" label="赠礼" />
  </HuntPanel>
);

import { EditorImg } from '#classes';
import { Button, Cost, ItemBox, Purse, RedDot } from '#kit';

const place = (x: number, y: number, width: number, height: number) => ({ x, y, width, height });
const whole = { left: 0, right: 0, top: 0, bottom: 0 };

interface DoorProps {
  name: string;
  y: number;
  picture: 'nav-bag' | `ui/${string}`;
  label: string;
}

const Door = ({ label, name, picture, y }: DoorProps) => (
  <Button var={name} skin="btn-round" {...place(652, y, 84, 84)}>
    <picture skin={picture} {...place(14, 12, 56, 56)} />
    <label {...place(-18, 80, 120, 28)} size="second" bold outline="dark" textAlign="center" text={label} />
  </Button>
);

/** The tomb below the fen, a great vessel in it, and who digs. */
export default (
  <box width={750} height={1238} top={0} bottom={0} ground="ink" mouseThrough>
    <label bgColor="#101425" {...whole} />
    <picture skin="ui/gumu/tomb.webp" {...place(0, 0, 750, 1334)} />
    <picture skin="ui/gumu/tombTurf.webp" {...place(0, 0, 750, 320)} />
    <picture skin="ui/gumu/tombVessel.webp" {...place(146, 450, 460, 470)} />
    <picture skin="ui/gumu/tombDigger.webp" {...place(72, 606, 240, 260)} />
    <picture skin="ui/gumu/tombFloor.webp" {...place(0, 0, 750, 1334)} />
    <picture skin="ui/gumu/tombLamp.webp" {...place(330, 156, 90, 330)} />
    <box var="boxModel" {...place(225, 480, 300, 300)} />
    <picture skin="shade-top" {...place(0, 0, 750, 150)} />
    <picture skin="title-label" {...place(235, 26, 280, 66)}>
      <label {...whole} size="title" brush ground="paper" textAlign="center" text="古墓寻宝" />
    </picture>
    <Button var="btnIntro" skin="btn-help" x={660} y={20} />
    <box {...place(16, 122, 190, 48)}>
      <picture skin="pill" {...whole} />
      <EditorImg resID="token_640160.png" {...place(6, 4, 40, 40)} />
      <label var="labCnt" left={54} right={10} centerY={0} bold />
    </box>
    <box {...place(520, 122, 214, 48)}>
      <Purse coin="jade" />
    </box>
    <box var="boxNext" {...place(10, 290, 100, 150)} mouseThrough>
      <box var="imgItem" {...place(6, 0, 88, 88)} mouseEnabled>
        <ItemBox var="iconNext" side={88} x={0} y={0} />
      </box>
      <label var="labPro" {...place(0, 94, 100, 30)} bold outline="dark" textAlign="center" />
      <RedDot var="imgTip" />
    </box>
    <Door name="btnLib" y={290} picture="ui/shenbing/book_3.png" label="图鉴" />
    <Door name="btnRec" y={418} picture="nav-bag" label="行囊" />
    <Door name="btnGift" y={546} picture="ui/gumu/chest_7.png" label="赠礼" />
    <box left={0} right={0} bottom={0} height={318} mouseThrough>
      <picture skin="sign" {...place(175, 8, 400, 52)}>
        <label var="labNext" {...whole} textAlign="center" />
      </picture>
      <label
        var="labTipFree"
        {...place(66, 78, 290, 36)}
        size="name"
        bold
        tone="gain"
        textAlign="center"
        text="今日免费"
      />
      <Cost var="boxCost" x={130} y={74} />
      <Cost var="boxCost1" x={458} y={74} />
      <Button var="btn1" kind="neutral" {...place(66, 122, 290, 80)} label="掘一铲">
        <RedDot var="imgTipFree" />
      </Button>
      <Button var="btn10" {...place(394, 122, 290, 80)} label="掘十铲" />
      <label var="labYbTime" {...place(75, 216, 600, 30)} size="second" tone="soft" textAlign="center" />
    </box>
  </box>
);

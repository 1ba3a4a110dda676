/*
 * Lays out the main territory screen from back to front: valley, night shades, camp buttons, the
 * spring with its progress and upgrade box, and the foot with its round buttons. Later children
 * cover earlier ones, so the shades have the mouse switched off to let taps through. The three
 * spring pictures lie exactly on each other and only the first starts visible. The upgrade box and
 * the label for the top level share one place, so just one of them should be shown at a time.
 */
import { veinLands } from '#art/backdrop/veins';
import { Button, Caption, Cost, ModeFoot, ModePlace, Progress, place, RoundButton, whole } from '#kit';
import { nextCell } from './_yield';

/**
 * Button name, label and picture number. The position in this list picks the point in veinLands,
 * while the number only picks the picture: btnRen comes first, so it stands at veinLands[0] with
 * veinCamp1. Reordering the rows therefore moves camps on the map, and each row needs its own
 * point there.
 */
const camps = [
  ['btnRen', '人族', 1],
  ['btnXian', '仙族', 0],
  ['btnYao', '妖族', 2],
  ['btnShen', '神族', 4],
  ['btnMo', '魔族', 3],
] as const;

/** The own territory: its spring, and the veins that lead to the lands of all camps. */
export default (
  <ModePlace title="领地" picture="ui/modes/veinValley.webp" fixed>
    {/* Taller phones see the valley sink into the night. */}
    <picture skin="shade-foot" {...place(0, 1110, 750, 290)} mouseEnabled={false} />
    <picture skin="shade-foot" {...place(0, 1180, 750, 220)} mouseEnabled={false} />
    <label bgColor="#101425" left={0} right={0} top={1380} bottom={0} mouseEnabled={false} />
    {camps.map(([name, label, camp], i) => (
      <Button
        var={name}
        skin={`ui/modes/veinCamp${camp}.webp`}
        x={veinLands[i][0] - 110}
        y={veinLands[i][1] - 100}
        width={220}
        height={210}
      >
        <picture skin="sign" {...place(50, 156, 120, 44)}>
          <label {...whole} ground="ink" bold textAlign="center" text={label} />
        </picture>
      </Button>
    ))}
    <box var="boxTreasure" {...place(205, 480, 340, 280)} mouseEnabled>
      <picture var="imgFull0" skin="ui/modes/veinSpring0.webp" {...whole} />
      <picture var="imgFull1" skin="ui/modes/veinSpring1.webp" {...whole} visible={false} />
      <picture var="imgFull2" skin="ui/modes/veinSpring2.webp" {...whole} visible={false} />
      <box var="boxEff" {...place(170, 190, 1, 1)} />
    </box>
    <Progress var="proTime" skin="progress-gold" {...place(255, 770, 240, 24)} text="labTime" />
    <Caption var="labLev" {...place(275, 798, 200, 40)} size="name" />
    <box var="boxUp" {...place(255, 960, 240, 130)} mouseThrough>
      <Cost var="boxCost" centerX={0} y={0} width={180} />
      <Button var="btnUp" kind="gold" {...place(10, 50, 220, 80)} label="引脉升级" dot="imgTipUp" />
      <box {...place(-90, 140, 420, 70)} mouseEnabled={false}>
        <Caption {...place(0, 0, 420, 28)} size="second" text="升级后每分钟产出" />
        <list var="listNext" cell={nextCell} columns={3} rows={1} gapX={12} {...place(36, 32, 384, 36)} />
      </box>
    </box>
    <Caption var="labMaxLev" {...place(225, 1010, 300, 40)} size="name" tone="notice" text="地脉已经通到底了" />
    <ModeFoot>
      <RoundButton var="btnEarn" picture="entry-welfare" label="收成" dot="imgTipEarn" x={60} y={24} />
      <RoundButton
        var="btnReport"
        picture="icon/scroll_66718000.png"
        label="地头见闻"
        dot="imgTipRecord"
        x={242}
        y={24}
      />
      <RoundButton var="btnShop" picture="nav-shop" label="地脉铺" x={424} y={24} />
      <RoundButton var="btn_limited" picture="entry-first" label="特惠" dot="imgTipLimited" x={606} y={24} />
    </ModeFoot>
  </ModePlace>
);

/*
 * Lays out the screen of the free ten draws: a scene with four small bells around a big one, and
 * below it a paper sheet with ten places, hints and the ring button. Scene, panel and sheet carry
 * the same share, so they keep together on taller screens. Rows within the sheet add shares of
 * their own to that of the sheet: the button's row has 1 - 0.5 on top of 0.5, which makes the
 * whole. All places are given for a width of 750.
 */
import { AtFoot, ModelBox, ViewSwitcher } from '#classes';
import type { Common } from '#kit';
import { Button, Caption, GiftItem, ItemBox, NotchBand, Overlay, place, RedDot, TitlePlate, whole } from '#kit';

/** On the arms of the gate; each bell hangs from its hook. */
const BELLS = [
  { name: 'Fire', x: 84, y: 214, label: '火' },
  { name: 'Water', x: 666, y: 214, label: '水' },
  { name: 'Wind', x: 84, y: 458, label: '风' },
  { name: 'Thunder', x: 666, y: 458, label: '雷' },
] as const;

/** Each has all four bells. */
const SETS = ['第一回十鸣', '第二回十鸣', '第三回十鸣', '第四回十鸣'];
/** How far bells and sheet go down on taller phones, of what these show more. */
const LOWER = 0.5;
/**
 * BELLS gives the middle of each bell, so half of this is taken off for the left edge. At x 84 a
 * bell goes from 22 to 146, at 666 from 604 to 728, which leaves 22 free on either side of the
 * 750.
 */
const WIDE = 124;
/**
 * Height of the bell's picture alone. The caption begins 6 below it at 159 and ends at 191, within
 * the 197 of the whole box, so a tap on the caption counts for the bell, too.
 */
const HIGH = 153;

/**
 * The name goes into four vars, such as btnWind, imgBellWind, boxCardWind and imgTipWind, by which
 * other code reaches the parts; a new name in BELLS changes them all. The picture goes by position
 * instead: Wind is third and gets chime2.png, so another order in BELLS would swap the pictures.
 */
const Bell = ({ name, x, y, label, i }: (typeof BELLS)[number] & { i: number }) => (
  <box var={`btn${name}`} {...place(x - WIDE / 2, y, WIDE, HIGH + 44)} mouseEnabled>
    <picture var={`imgBell${name}`} skin={`ui/zhaohuan/chime${i}.png`} {...place(0, 0, WIDE, HIGH)} />
    <Caption {...place(-10, HIGH + 6, WIDE + 20, 32)} size="body" text={`${label}之声`} />
    <ItemBox var={`boxCard${name}`} side={126} x={WIDE - 56} y={HIGH - 62} scaleX={0.48} scaleY={0.48} />
    <RedDot var={`imgTip${name}`} right={0} top={10} />
  </box>
);

/** Rows of the sheet that share its room. */
const Lower = ({ share, children }: { share: number; children: Common['children'] }) => (
  <box {...place(0, 0, 750, 1)} mouseThrough>
    <AtFoot share={share} />
    {children}
  </box>
);

/** Four bells, each with ten voices: one of them rings, the others wait on their hooks. */
export default (
  <Overlay decoration="无" ground="ink" mouseThrough={false} mouseEnabled>
    <label var="imgBG" bgColor="#101425" {...whole} mouseEnabled />
    <box {...place(0, 0, 750, 742)} mouseThrough>
      <AtFoot share={LOWER} />
      {/* Above it, its own upper lines upside down, and so much higher that the gate stays out of sight. */}
      <picture
        var="imgSky"
        skin="ui/zhaohuan/chimeLand0.webp"
        {...place(0, 1, 750, 800)}
        scaleY={-2}
        mouseEnabled={false}
      />
      <picture var="imgLand" skin="ui/zhaohuan/chimeLand0.webp" {...place(0, 0, 750, 800)} mouseEnabled={false} />
      <picture skin="ui/zhaohuan/chimeLight.png" {...place(165, 430, 420, 300)} mouseEnabled={false} />
      <box var="boxBest" {...place(375, 716, 1, 1)} scaleX={0.8} scaleY={0.8}>
        <ModelBox />
      </box>
      <Button var="btnBell" skin="ui/zhaohuan/chime0.png" {...place(219, 146, 312, 385)} />
      {BELLS.map((bell, i) => (
        <Bell {...bell} i={i} />
      ))}
    </box>
    <picture skin="shade-top" left={0} right={0} top={0} height={150} mouseEnabled={false} />
    <NotchBand />
    <Button var="btnClose" skin="btn-back" x={14} y={14} />
    <TitlePlate text="免费十鸣" />
    <picture skin="panel" left={0} right={0} top={742} bottom={0}>
      <AtFoot share={LOWER} />
    </picture>
    <picture skin="wash-foot" left={18} width={714} bottom={18} height={200} />
    <box left={0} right={0} top={742} bottom={0} ground="paper" mouseThrough>
      <AtFoot share={LOWER} />
      <box var="gameTip" {...place(36, 26, 678, 40)}>
        <ViewSwitcher />
        {SETS.map((set, i) => (
          <label name={`${i + 1}`} {...whole} size="name" bold textAlign="center" text={`${set}：四种声音，留下一种`} />
        ))}
      </box>
      <Lower share={0.15}>
        {Array.from({ length: 10 }, (_, i) => (
          <picture skin="cell-empty" {...place(51 + (i % 5) * 134, 82 + Math.floor(i / 5) * 132, 112, 112)} />
        ))}
        <list
          var="listHeard"
          {...place(51, 82, 648, 244)}
          columns={5}
          rows={2}
          gapX={22}
          gapY={20}
          cell={<GiftItem side={112} />}
        />
      </Lower>
      <Lower share={0.3}>
        <label
          var="labUnheard"
          {...place(36, 338, 678, 36)}
          bold
          textAlign="center"
          text="这口钟还没响过。敲一敲，看谁听见。"
        />
        <label
          {...place(36, 376, 678, 30)}
          size="second"
          tone="soft"
          textAlign="center"
          text="每种声音可先听十声。选定一种留下，其余的便散入雾中。"
        />
        <label var="labKeep" {...place(36, 406, 678, 34)} bold tone="notice" textAlign="center" />
      </Lower>
      <Lower share={1 - LOWER}>
        <Button var="btnRing" x={215} y={452} width={320} label="鸣十声" />
      </Lower>
    </box>
  </Overlay>
);

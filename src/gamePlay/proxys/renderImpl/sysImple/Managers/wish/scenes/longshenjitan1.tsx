/*
 * Lays out the wishing page: five camps in an arc, round buttons at both sides, and the day's
 * count above the two draw buttons. The vars and names are what WishSummonManager reads, with the
 * camps numbered in the order of its pools. The hint to choose a camp and the draw costs share a
 * place, and the manager shows one or the other.
 */
import { Caption, DrawButtons, Overlay, RedDot, RoundButton, whole } from '#kit';

/**
 * Diameter of a camp's button; the caption takes 32 more below it.
 */
const SIDE = 118;
/** Around the altar. */
const camps = [
  { camp: 0, name: '仙族', x: 40, y: 722 },
  { camp: 1, name: '人族', x: 168, y: 796 },
  { camp: 2, name: '妖族', x: 316, y: 826 },
  { camp: 3, name: '雷部', x: 464, y: 796 },
  { camp: 4, name: '阴阳', x: 592, y: 722 },
] as const;

/**
 * The ring starts hidden and reaches 21 beyond the button on each side, 118 + 2 * 21 = 160. The
 * sign is centred in the same way, 22 + 74 + 22 = 118.
 */
const Camp = ({ camp, name, x, y }: (typeof camps)[number]) => (
  <box var={`camp${camp}`} x={x} y={y} width={SIDE} height={SIDE + 32} mouseEnabled>
    <picture name={`camp${camp}_select`} skin="guide-ring" x={-21} y={-21} width={160} height={160} visible={false} />
    <picture skin="btn-round" x={0} y={0} width={SIDE} height={SIDE} />
    <picture skin={`camp-${camp}`} x={22} y={22} width={74} height={74} />
    <Caption left={0} right={0} y={SIDE} height={32} size="name" text={name} />
  </box>
);

/** Wishes for heroes of a camp. */
export default (
  <Overlay decoration="无" ground="ink">
    <RoundButton var="btnTip" picture="guide-hand" label="说明" x={640} y={190} />
    <RoundButton var="btnChance" picture="icon/dice_5.png" label="概率" x={640} y={320} />
    <RoundButton var="btnShop" picture="nav-shop" label="商店" x={26} y={190} />
    <RoundButton var="btnRecomm" picture="nav-hero" label="推荐" x={26} y={320} />
    <box {...whole} bottom={232} mouseThrough>
      <box var="tabType" x={0} bottom={0} width={750} height={1000} mouseThrough>
        {camps.map(Camp)}
      </box>
    </box>
    <box left={0} right={0} bottom={24} height={216} mouseThrough>
      <picture skin="plate" x={225} y={0} width={300} height={48}>
        <label var="labCnt" {...whole} size="second" textAlign="center" />
      </picture>
      <Caption var="tipLab" left={0} right={0} y={58} height={32} text="先选一个阵营" />
      <RedDot var="imgTip" right={60} top={96} />
      <DrawButtons
        centerX={0}
        y={58}
        odds={null}
        buttons={['btnDone', 'btnTen']}
        costs={['boxCost', 'boxCostTen']}
        dots={['tipDone', 'tipTen']}
        words={['祈愿一次', '祈愿十次']}
      />
    </box>
  </Overlay>
);

/*
 * Lays out the overview panel of the war map: a square plan with the forts on it, a legend, a
 * two-column list of guilds and the details of one fort with a button. Forts come from fortIds,
 * and the hundreds of an id alone decide picture and size. Parts with a var are empty or unplaced
 * here and wait for the panel's code to fill them.
 */
import { HolderCell, RealmsPlan, SmallFort } from '#classes';
import type { SceneElement } from '#kit';
import { Button, FullPanel, place, whole } from '#kit';
import { fortIds } from './_forts';

/**
 * Side of the square map. The guild list fills the same width: two cells of 333 and a gap of 12
 * make 678, so a change here calls for new cell widths too.
 */
const SIDE = 678;
/**
 * The order has to follow the camp pictures: the sign at index i stands beside warCamp(i + 1).
 * With steps of 104 the fifth ends at 524, short of the clash sign at 560; a sixth would run into
 * it.
 */
const signs = ['营', '寨', '关', '矿', '祭坛'];
/** What lies nearer to the rim is smaller. */
const sizes = [26, 30, 36, 36, 72];

const fort = (id: number): SceneElement => {
  // Fort 205 gives kind 2, hence warCamp2 and a side of 30; its hit area starts at -4 and measures
  // 38, a margin of 4 all round. Ids must lie between 100 and 599, or sizes has no entry and the
  // side is undefined.
  const kind = Math.floor(id / 100);
  const side = sizes[kind - 1];
  return (
    <SmallFort var={`fort${id}`} width={side} height={side} hitArea={[-4, -4, side + 8, side + 8]} mouseEnabled>
      <picture skin={`ui/threeRealms/warCamp${kind}.png` as 'ui/threeRealms/warCamp1.png'} {...whole} />
    </SmallFort>
  );
};

const guild = (
  <HolderCell width={333} height={60}>
    <picture name="backOwn" skin="card-parchment" {...whole} />
    <box name="chip" {...place(10, 8, 44, 44)} />
    <label name="labName" {...place(66, 13, 150, 34)} size="name" bold />
    <label name="labOwn" {...place(190, 16, 60, 28)} size="second" bold tone="gain" text="我宗" />
    <label name="labCount" {...place(220, 13, 44, 34)} size="name" bold textAlign="right" />
    <label {...place(268, 17, 56, 28)} size="second" tone="soft" text="据点" />
  </HolderCell>
);

/** All forts at a glance, each with the land that it holds. */
export default (
  <FullPanel title="三界全图" coins={[]} gap={12}>
    <box var="boxMap" height={SIDE} mouseThrough>
      <box var="imgMap" {...place(0, 0, SIDE, SIDE)} mouseThrough>
        <RealmsPlan var="boxLand" {...place(0, 0, SIDE, SIDE)} mouseThrough zOrder={-3} />
        <picture skin="ui/threeRealms/warWaters.webp" {...place(0, 0, SIDE, SIDE)} zOrder={-2} />
        {fortIds.map(fort)}
        <picture
          var="imgChosen"
          skin="ui/threeRealms/warChosen.png"
          width={60}
          height={60}
          anchorX={0.5}
          anchorY={0.5}
        />
        <box var="boxHere" width={84} height={104} ground="ink" mouseEnabled={false}>
          <picture skin="ui/threeRealms/warPin.png" width={84} height={104} />
          <picture var="imgFace" {...place(13, 11, 58, 58)} />
        </box>
      </box>
    </box>
    <box height={36} mouseThrough>
      {signs.map((sign, i) => (
        <box {...place(8 + i * 104, 0, 100, 36)}>
          <picture
            skin={`ui/threeRealms/warCamp${i + 1}.png` as 'ui/threeRealms/warCamp1.png'}
            {...place(0, 0, 36, 36)}
          />
          <label {...place(42, 4, 56, 28)} size="second" tone="soft" text={sign} />
        </box>
      ))}
      <picture skin="ui/threeRealms/warClash.png" {...place(560, -4, 44, 44)} />
      <label {...place(608, 4, 60, 28)} size="second" tone="soft" text="交战" />
    </box>
    <list var="listGuild" height={204} columns={2} rows={3} gapX={12} gapY={8} cell={guild} />
    <box grow mouseThrough>
      <picture skin="divider" centerX={0} y={4} width={480} height={24} />
      <label var="labFort" {...place(8, 46, 420, 44)} size="head" bold />
      <label var="labWho" {...place(8, 92, 440, 30)} size="second" tone="soft" />
      <Button var="btnGo" x={454} y={44} label="去看看" />
    </box>
  </FullPanel>
);

import { ScaleButton } from '#classes';
import { Button, Caption, Overlay, RedDot } from '#kit';
import type { Skin } from '#skins';

interface Entry {
  /** Field of the button. */
  name: string;
  skin: Skin;
  label: string;
  /** Field of the mark that the chosen one shows. */
  selected: string;
  dot?: string;
  /** Field of what hangs there until the player has come far enough. */
  lock?: string;
}

const entries: Entry[] = [
  { name: 'btnHome', skin: 'nav-home', label: '主城', selected: 'homeSelected' },
  { name: 'btnAibo', skin: 'nav-hero', label: '英雄', selected: 'aiboSelected', dot: 'imgTipFellow' },
  { name: 'btnBag', skin: 'nav-bag', label: '背包', selected: 'bagSelected', dot: 'imgTipBag' },
  {
    name: 'btnRelic',
    skin: 'nav-role',
    label: '修行',
    selected: 'relicSelected',
    dot: 'imgTipRelic',
    lock: 'lockRelic',
  },
  { name: 'btnRift', skin: 'nav-rift', label: '裂隙', selected: 'riftSelected', dot: 'imgTipRift', lock: 'lockRift' },
  {
    name: 'btnAthletics',
    skin: 'nav-athletics',
    label: '演武',
    selected: 'athleticsSelected',
    dot: 'imgTipCrossServer',
    lock: 'lockAthletics',
  },
  { name: 'btnShop', skin: 'nav-shop', label: '商店', selected: 'shopSelected', dot: 'imgTipShop', lock: 'lockShop' },
  { name: 'btnVip', skin: 'nav-recharge', label: '充值', selected: 'vipSelected', dot: 'imgTipVip' },
];

/** Four at the left of the round button, four at its right. */
const placeOf = (index: number): number => (index < 4 ? 2 : 140) + index * 76;

/** The mark of the chosen one lies under it and stays when it shrinks. */
const Entry = ({ name, skin, label, selected, dot, lock, x }: Entry & { x: number }) => (
  <box x={x} y={38} width={76} height={112} mouseThrough>
    <picture var={selected} skin="nav-selected" left={-1} right={-1} top={0} bottom={0} visible={false} />
    <ScaleButton var={name} anchorX={0.5} anchorY={0.5} x={0} y={0} width={76} height={112}>
      <picture skin={skin} x={5} y={4} width={66} height={66} />
      <Caption x={0} y={70} width={76} height={32} size="second" text={label} />
      {lock && <picture var={lock} skin="lock" x={42} y={38} width={32} height={32} visible={false} />}
      {dot && <RedDot var={dot} right={0} top={0} />}
    </ScaleButton>
  </box>
);

/** The bar below the city, which also stays under some panels. */
export default (
  <Overlay zOrder={1} ground="ink">
    <box left={0} right={0} bottom={0} height={166} mouseThrough>
      <picture var="ctrlBarBG" skin="navbar" left={0} right={0} bottom={0} height={150} mouseEnabled />
      {entries.map((entry, i) => (
        <Entry {...entry} x={placeOf(i)} />
      ))}
      <ScaleButton var="btnAutoHuting" anchorX={0.5} anchorY={0.5} x={309} y={0} width={132} height={166}>
        <picture skin="nav-round" x={0} y={0} width={132} height={132} />
        <picture var="autoHutingSelected" skin="guide-ring" x={0} y={0} width={132} height={132} visible={false} />
        <picture skin="nav-hunt" x={22} y={18} width={88} height={88} />
        <Caption x={0} y={120} width={132} height={34} text="历练" />
        <RedDot var="imgTipAutoHunting" right={10} top={8} />
        {/* The chest is full: one dot is enough for both. */}
        <RedDot var="imgAfkTip" right={10} top={8} />
      </ScaleButton>
    </box>
    <Button var="btnTipEndless" skin="entry-strong" x={14} bottom={250} width={80} height={80} visible={false}>
      <Caption var="labTime" x={-10} y={64} width={100} height={30} size="note" />
    </Button>
    <Button var="btnTipTeamArena" skin="entry-lineup" x={110} bottom={250} width={80} height={80} visible={false}>
      <Caption x={-10} y={64} width={100} height={30} size="note" text="组队邀请" />
    </Button>
    <Button var="btnplugin" skin="entry-plugin" x={656} y={724} width={80} height={80} visible={false}>
      <Caption x={-6} y={64} width={92} height={30} size="note" text="助手" />
    </Button>
    <Button var="btnChat" skin="entry-chat" x={14} y={448} width={80} height={80}>
      <RedDot var="imgTipChat" />
      <label
        var="labMsgNum"
        free
        right={-6}
        top={-6}
        width={28}
        height={28}
        size="note"
        bold
        outline="red"
        textAlign="center"
      />
    </Button>
  </Overlay>
);

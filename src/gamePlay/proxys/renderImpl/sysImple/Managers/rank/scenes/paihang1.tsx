import { Button, Dialog } from '#kit';
import type { Skin } from '#skins';

const Way = ({
  name,
  dot,
  label,
  note,
  skin,
}: {
  name: string;
  dot: string;
  label: string;
  note: string;
  skin: Skin;
}) => (
  <Button var={name} skin="card-parchment" width={470} height={124} dot={dot}>
    <picture skin={skin} x={20} y={18} width={88} height={88} mouseThrough />
    <label x={130} y={26} width={300} height={36} size="name" bold text={label} />
    <label x={130} y={66} width={320} height={30} size="second" tone="soft" text={note} />
  </Button>
);

export default (
  <Dialog title="榜单">
    <Way name="btnRank1" dot="imgTipProg" label="个人榜" note="谁走得最远" skin="entry-rank" />
    <Way name="btnRank2" dot="imgTipCult" label="阵营榜" note="谁的英雄最强" skin="entry-strong" />
    <Way name="btnRank3" dot="imgTipCross" label="跨泽榜" note="各处雾泽的高手" skin="entry-events" />
  </Dialog>
);

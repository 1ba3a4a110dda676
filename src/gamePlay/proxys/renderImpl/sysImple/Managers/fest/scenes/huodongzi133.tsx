import { Button, Dialog, FullList, PackRow } from '#kit';

/** Packs with cords. */
export default (
  <Dialog title="礼包" height={900}>
    <Button free var="btnClose" skin="btn-close" right={-10} top={10} />
    <label var="labDesc" width={470} height={26} size="second" tone="soft" textAlign="center" />
    <FullList var="listGift" width={470} cell={<PackRow width={470} />} gapY={12} empty="礼包都已买下" />
  </Dialog>
);

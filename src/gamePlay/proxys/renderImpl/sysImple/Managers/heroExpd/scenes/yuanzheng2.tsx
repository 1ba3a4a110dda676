import { Button, place } from '#kit';
import { HealSheet } from './_heal';

/** A potion that brings everybody back. */
export default (
  <HealSheet title="复苏" use="服用">
    <picture skin="card" {...place(60, 96, 570, 170)} />
    <picture skin="cell-blue" {...place(80, 120, 120, 120)}>
      <picture var="imgItem" {...place(12, 12, 96, 96)} mouseEnabled />
    </picture>
    <richText var="htmlDesc" {...place(222, 116, 390, 70)} wrap />
    <label {...place(222, 206, 60, 34)} tone="soft" text="拥有" />
    <label var="labItemNum" {...place(280, 204, 90, 36)} size="name" bold tone="notice" />
    <Button var="btnGetItem" kind="mist" small {...place(464, 186, 150, 60)} label="获取" />
  </HealSheet>
);

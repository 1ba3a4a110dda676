/*
 * Setting dataSource to the name of a document clears the sheet and shows that document. A name
 * with pictures in GameArgs.args becomes a column of Picture nodes; for another one, _fetch posts
 * the document's address to a service and puts the reply in as rich text. That reply comes later,
 * so it counts only if the box still shows the same name.
 */
import { Box, Picture } from '#engine';
import { HTMLColor, RTTool, StrTools } from '#game';
import { ResLoader } from '#src/game/resource/loader/ResLoader';
import { GameArgs } from '#src/kelto/tools/GameArgs';
import { PfApi } from '#src/pf/PfApi';
import { readReply } from '#src/pf/readReply';
import { SimAPI } from '#src/simAPI/SimAPI';
import { PrivacyViewManager } from './PrivacyViewManager';

const FORM = ['Content-Type', 'application/x-www-form-urlencoded'];

/** A legal document, by its name: as pictures, or as text that a web service fetches. */
export class PrivacyViewBox extends Box<string> {
  override set dataSource(name: string) {
    super.dataSource = name;
    this._show(name);
  }

  private _show(name: string): void {
    const { imgTitle, panelAgeImg, panelAgeTip } = this.nodes;
    imgTitle.nodes.labAgeTitle.text = name;
    panelAgeTip.nodes.labAgeTip.innerHTML = '';
    // Walks a copy, since destroying a child can shorten the list of children during the loop.
    for (const picture of [...panelAgeImg.nodes.vBoxAgeImg.children]) picture.destroy();
    const { agreeImg, privacyImg } = GameArgs.args;
    // Only these two names can have pictures. A missing or empty setting leads to the text
    // instead, and stray commas are dropped: "a.png,,b.png" gives two pictures.
    const pictures = { [PrivacyViewManager.AGREE_STR]: agreeImg, [PrivacyViewManager.PRIVACY_STR]: privacyImg }[name];
    this._showPanel(!!pictures);
    if (pictures) this._showPictures(pictures.split(',').filter(Boolean));
    else this._fetch(name);
  }

  private _showPanel(pictures: boolean): void {
    const { panelAgeImg, panelAgeTip } = this.nodes;
    panelAgeImg.visible = pictures;
    panelAgeTip.visible = !pictures;
    for (const panel of [panelAgeImg, panelAgeTip]) panel.vScrollBar.value = 0;
  }

  /** As wide as the sheet, each in its own proportions. */
  private _showPictures(names: readonly string[]): void {
    const { vBoxAgeImg } = this.nodes.panelAgeImg.nodes;
    const { width } = vBoxAgeImg;
    for (const name of names) {
      const picture = vBoxAgeImg.addChild(new Picture());
      // The proportions are known only once the texture is there: at a width of 600, a source of
      // 300 by 450 becomes 900 high.
      const fit = (): void => {
        const { sourceWidth, sourceHeight } = picture.texture!;
        picture.height = (sourceHeight * width) / sourceWidth;
      };
      picture.width = width;
      // Listens before the skin is set, so that a picture that loads at once is fitted too.
      picture.on('loaded', picture, fit);
      picture.skin = ResLoader.getFullResUrl('icon', name) ?? '';
    }
  }

  private _fetch(name: string): void {
    // Encoded, because an & or = within the address would otherwise split the form's body.
    const body = `url=${encodeURIComponent(addressOf(name))}`;
    // A reply of null becomes the text "null", which isDocument refuses; the sheet then stays
    // blank, as _show left it.
    const done = (text: unknown): void => {
      // The player may have closed it, or gone on to another one.
      if (!this.destroyed && this.dataSource === name && isDocument(`${text}`)) this._showText(`${text}`);
    };
    SimAPI.sendURLRequest(GameArgs.urlGetGlasa, body, 'text', done, null, 'post', FORM);
  }

  private _showText(text: string): void {
    const { labAgeTip } = this.nodes.panelAgeTip.nodes;
    // With convertHTML the reply is taken as a web page and only its body is converted; otherwise
    // it is plain text, in which a carriage return and line feed together make one break.
    const isPage = !!GameArgs.args.convertHTML;
    labAgeTip.leading = 10;
    labAgeTip.innerHTML = isPage
      ? StrTools.convertHTMLToRichText(StrTools.extractBodyContent(text))
      : RTTool.cStr(plainToRichText(text), HTMLColor.NORMAL_NEW_BROWN);
  }
}

/** The channel's own document comes first. */
function addressOf(name: string): string {
  const own = GameArgs.sdkRights ? PfApi.getMe().rightsInfo : null;
  // The channel offers two addresses, so any name but AGREE_STR gets privary_url.
  if (own) return name === PrivacyViewManager.AGREE_STR ? own.service_url : own.privary_url;
  return `${GameArgs.args[name] ?? ''}`;
}

/** Services that have none say nothing, or a record with the reason. */
const isDocument = (text: string): boolean => text.trim() !== '' && !readReply(text) && text !== 'null';

/** Keeps its lines and runs of blanks. */
const plainToRichText = (text: string): string =>
  text
    .replaceAll('&ldquo;', '“')
    .replaceAll('&rdquo;', '”')
    .replaceAll(' ', '&nbsp;')
    .replace(/\r\n|\r|\n/g, '<br/>');

/** The mini-games with resources of their own, by the sign that their loads carry. */
export class ResMiniGameType {
  static readonly PARENT_URL = 'smallGame/';
  static readonly MINIGAME_PINDAO = 'pindao';
  static readonly MINIGAME_XIAOFANGKUAI = 'xiaofangkuai';
  static readonly MINIGAME_XIAOXIAOLE = 'xiaoxiaole';

  static getUrlBySign(sign: string): string {
    return `${ResMiniGameType.PARENT_URL}${sign}/`;
  }
}

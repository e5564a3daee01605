import MaShanZheng from '../../assets/fonts/MaShanZheng.woff2';
import NotoSansSC from '../../assets/fonts/NotoSansSC.woff2';
import NotoSerifSC from '../../assets/fonts/NotoSerifSC.woff2';
import ZCOOLXiaoWei from '../../assets/fonts/ZCOOLXiaoWei.woff2';
import { READING_FONT_FAMILIES } from '../model/readingDisplay';

/** The browser fetches them before its first screen, so it gets the characters in common use. */
export const readingFonts = {
  [READING_FONT_FAMILIES.serif]: NotoSerifSC,
  [READING_FONT_FAMILIES.sans]: NotoSansSC,
  [READING_FONT_FAMILIES.kai]: MaShanZheng,
  [READING_FONT_FAMILIES.song]: ZCOOLXiaoWei,
};

import MaShanZheng from '@expo-google-fonts/ma-shan-zheng/400Regular/MaShanZheng_400Regular.ttf';
import NotoSansSC from '@expo-google-fonts/noto-sans-sc/400Regular/NotoSansSC_400Regular.ttf';
import NotoSerifSC from '@expo-google-fonts/noto-serif-sc/400Regular/NotoSerifSC_400Regular.ttf';
import ZCOOLXiaoWei from '@expo-google-fonts/zcool-xiaowei/400Regular/ZCOOLXiaoWei_400Regular.ttf';

import { READING_FONT_FAMILIES } from '../model/readingDisplay';

/** The phone carries the reading fonts whole. */
export const readingFonts = {
  [READING_FONT_FAMILIES.serif]: NotoSerifSC,
  [READING_FONT_FAMILIES.sans]: NotoSansSC,
  [READING_FONT_FAMILIES.kai]: MaShanZheng,
  [READING_FONT_FAMILIES.song]: ZCOOLXiaoWei,
};

/**
 * Makes the browser's copies of the four reading fonts: cut to the characters in common use
 * (simplified and traditional), which is a quarter of their size. Run it by hand after a font
 * package changes: `npx tsx scripts/subsetFonts.mts`. It takes under a minute; the results are kept
 * in the repository.
 */
import { mkdirSync, readFileSync, writeFileSync } from 'node:fs';
import subsetFont from 'subset-font';

const FONTS = {
  NotoSerifSC: 'noto-serif-sc/400Regular/NotoSerifSC_400Regular.ttf',
  NotoSansSC: 'noto-sans-sc/400Regular/NotoSansSC_400Regular.ttf',
  MaShanZheng: 'ma-shan-zheng/400Regular/MaShanZheng_400Regular.ttf',
  ZCOOLXiaoWei: 'zcool-xiaowei/400Regular/ZCOOLXiaoWei_400Regular.ttf',
};

/** Every character of a double-byte set whose lead and trail bytes lie in these ranges. */
function charactersOf(encoding: string, leads: [number, number], trails: [number, number]): string {
  const decoder = new TextDecoder(encoding);
  let text = '';
  for (let lead = leads[0]; lead <= leads[1]; lead++) {
    for (let trail = trails[0]; trail <= trails[1]; trail++) {
      text += decoder.decode(Uint8Array.of(lead, trail));
    }
  }
  return text;
}

function codePoints(from: number, to: number): string {
  return Array.from({ length: to - from + 1 }, (_, at) => String.fromCodePoint(from + at)).join('');
}

const characters = new Set(
  codePoints(0x20, 0x17f) + // Latin
    codePoints(0x2010, 0x203b) + // dashes, quotes, ellipsis
    codePoints(0x3000, 0x303f) + // Chinese punctuation
    codePoints(0xff00, 0xffef) + // full-width forms
    charactersOf('gb2312', [0xa1, 0xf7], [0xa1, 0xfe]) +
    charactersOf('big5', [0xa4, 0xc6], [0x40, 0x7e]) +
    charactersOf('big5', [0xa4, 0xc6], [0xa1, 0xfe]),
);
characters.delete('\ufffd');

mkdirSync('assets/fonts', { recursive: true });
for (const [name, file] of Object.entries(FONTS)) {
  const font = readFileSync(`node_modules/@expo-google-fonts/${file}`);
  const subset = await subsetFont(font, [...characters].join(''), { targetFormat: 'woff2' });
  writeFileSync(`assets/fonts/${name}.woff2`, subset);
  console.log(`${name}: ${font.length} -> ${subset.length} bytes`);
}

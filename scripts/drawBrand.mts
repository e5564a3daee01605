/**
 * Draws the app's icon, splash and the two Echo marks from their SVGs. Run it by hand after an SVG
 * changed: `npx tsx scripts/drawBrand.mts`. The pictures are kept in the repository.
 */
import { readFileSync } from 'node:fs';
import sharp from 'sharp';

const read = (name: string) => readFileSync(`assets/brand/${name}.svg`, 'utf8');
const draw = (svg: string, size: number, name: string) =>
  sharp(Buffer.from(svg), { density: 300 })
    .resize(size, size)
    .png({ compressionLevel: 9, palette: size <= 256 })
    .toFile(`assets/brand/${name}.png`);

const icon = read('icon');
/** Android cuts a third off the foreground, so the mark is drawn smaller and without its ground. */
const mark = (scale: number) => {
  const shift = (1024 * (1 - scale)) / 2;
  return icon
    .replace(/<rect id="ground"[^>]*>/, '')
    .replace(
      '<g id="mark">',
      `<g transform="translate(${shift} ${shift + 30 * scale}) scale(${scale})">`,
    );
};
const rounded = icon.replace('<rect id="ground"', '<rect id="ground" rx="230"');
const echo = read('echo');
const freeEcho = echo
  .replace('#ffdf8a', '#a8f3ee')
  .replace('#f2ab35', '#28b9c4')
  .replace('#c97a12', '#0d7c93');

await draw(icon, 1024, 'icon');
await draw(mark(0.62), 1024, 'icon-foreground');
await draw(rounded, 512, 'splash');
await draw(rounded, 64, 'favicon');
await draw(echo, 96, 'icon-echo');
await draw(freeEcho, 96, 'icon-echo-free');

/** A piece of a picture, as SVG text. */
export type Drawing = string;

interface Size {
  /** The units that it is drawn in. */
  width: number;
  height: number;
  /** Its width in pixels. */
  shown: number;
}

/**
 * Makes a picture of drawings. Beside SVG's own colours their `fill` and `stroke` take soft paints:
 * `down(#112 #334@40 #667)` from top to bottom, `across(…)` from left to right, `round(…)` from the
 * middle outwards (`@`: where a colour stands, in per cent), and `glow(#fc8)`, a light that fades.
 */
export function svgPicture({ width, height, shown }: Size, drawing: Drawing): string {
  const gradients: string[] = [];
  const paintOf = new Map<string, string>();
  const painted = drawing.replace(PAINT, (paint, kind: string, colours: string) => {
    const known = paintOf.get(paint);
    if (known) return known;
    const id = `paint${paintOf.size}`;
    gradients.push(gradient(id, kind, colours.trim().split(/\s+/)));
    paintOf.set(paint, `"url(#${id})"`);
    return `"url(#${id})"`;
  });
  return (
    `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${width} ${height}" ` +
    `width="${shown}" height="${Math.round((shown * height) / width)}">` +
    `<defs>${gradients.join('')}</defs>${painted}</svg>`
  );
}

const PAINT = /"(down|across|round|glow)\(([^)]*)\)"/g;

function gradient(id: string, kind: string, colours: string[]): string {
  if (kind === 'glow') {
    // Real light falls off fast near its source and then lingers.
    const fading = [1, 0.5, 0.2, 0.06, 0].map((strength, index) => {
      return `<stop offset="${index / 4}" stop-color="${colours[0]}" stop-opacity="${strength}"/>`;
    });
    return `<radialGradient id="${id}">${fading.join('')}</radialGradient>`;
  }
  const stops = colours.map((text, index) => {
    const [colour, place = (index / Math.max(1, colours.length - 1)) * 100] = text.split('@');
    return `<stop offset="${place}%" stop-color="${colour}"/>`;
  });
  if (kind === 'round') return `<radialGradient id="${id}">${stops.join('')}</radialGradient>`;
  const end = kind === 'down' ? 'x2="0" y2="1"' : 'x2="1" y2="0"';
  return `<linearGradient id="${id}" ${end}>${stops.join('')}</linearGradient>`;
}

/**
 * Whether a page colour wants light controls on it. Hex colours and rgb() are read, an opacity is
 * ignored; any other way to write a colour counts as dark.
 */
export function isLightSurface(color: string): boolean {
  const channels = hexChannels(color.trim()) ?? rgbChannels(color);
  if (!channels) return false;
  const [red = 0, green = 0, blue = 0] = channels;
  return (299 * red + 587 * green + 114 * blue) / 1000 > 160;
}

function hexChannels(text: string): number[] | undefined {
  if (!/^#([0-9a-f]{3}|[0-9a-f]{6})$/i.test(text)) return undefined;
  const digits = text.length === 4 ? text.replace(/[0-9a-f]/gi, '$&$&') : text;
  return [1, 3, 5].map((at) => parseInt(digits.slice(at, at + 2), 16));
}

const rgbChannels = (text: string): number[] | undefined =>
  /rgba?\(\s*(\d+)[\s,]+(\d+)[\s,]+(\d+)/i.exec(text)?.slice(1).map(Number);

/*
 * Checks the arithmetic of cropping without any screen: which pixels are kept, how a drag moves
 * them, how large the frame is drawn and what the new file is called.
 */
import {
  cropFrame,
  cropGeometry,
  croppedFile,
  draggedView,
  smallerSide,
  WHOLE_VIEW,
} from './imageCrop';

const square = { width: 3000, height: 3000 };

// At zoom 4 the width is 2000 / 4 = 500 and the middle starts at (3000 - 500) / 2 = 1250. Zoom 9
// is held at 4 and x 7 at 1, while NaN falls back to the whole, centred view.
test.each([
  { view: {}, kept: { width: 2000, height: 3000, originX: 500, originY: 0 } },
  { view: { zoom: 4 }, kept: { width: 500, height: 750, originX: 1250, originY: 1125 } },
  { view: { zoom: 9, x: 0, y: 1 }, kept: { width: 500, height: 750, originX: 0, originY: 2250 } },
  { view: { x: NaN, zoom: NaN }, kept: { width: 2000, height: 3000, originX: 500, originY: 0 } },
  { view: { x: 7 }, kept: { width: 2000, height: 3000, originX: 1000, originY: 0 } },
])('of a square picture 2:3 keeps $kept at $view', ({ view, kept }) => {
  expect(cropGeometry(square, [2, 3], { ...WHOLE_VIEW, ...view })).toEqual(kept);
});

test('without a size nothing can be cropped', () => {
  expect(cropGeometry({ width: 0, height: 0 }, [2, 3], WHOLE_VIEW)).toBeNull();
  expect(cropGeometry(square, [2, 0], WHOLE_VIEW)).toBeNull();
});

// A square goes by its width, and a side of exactly 1800 is left alone.
test('a large part is made smaller by its longer side', () => {
  expect(smallerSide({ width: 2000, height: 3000 })).toEqual({ height: 1800 });
  expect(smallerSide({ width: 2000, height: 2000 })).toEqual({ width: 1800 });
  expect(smallerSide({ width: 600, height: 1800 })).toBeUndefined();
});

// The frame shows 2000 pixels over 200 points, so 25 points are 250 pixels, a quarter of the 1000
// that are free: 0.5 becomes 0.25.
test('dragging right shows more of the left, and stops at the edge', () => {
  const setting = { source: square, aspect: [2, 3], frame: { width: 200, height: 300 } } as const;
  const drag = (x: number, y = 0) => draggedView(WHOLE_VIEW, WHOLE_VIEW, { x, y }, setting);
  expect(drag(25)).toEqual({ zoom: 1, x: 0.25, y: 0.5 });
  expect(drag(900).x).toBe(0);
  // There is no room up and down: after zooming in, the middle is still in view.
  expect(drag(0, 40).y).toBe(0.5);
});

// On the narrow window the width decides, 390 - 80 = 310; on the wide one the height does, 800 -
// 300 = 500.
test('the frame fits into the window in its own shape', () => {
  expect(cropFrame({ width: 390, height: 844 }, [2, 3])).toEqual({ width: 310, height: 465 });
  expect(cropFrame({ width: 1280, height: 800 }, [2, 3]).height).toBeCloseTo(500);
});

// The type decides the ending, and only the part after the last dot is replaced.
test('only a PNG stays one', () => {
  const file = (fileName: string, mimeType: string) =>
    croppedFile({ uri: 'file:///x', fileName, mimeType }).fileName;
  expect(file('my.cat.png', 'image/png')).toBe('my.cat.png');
  expect(file('my.cat.heic', 'image/heic')).toBe('my.cat.jpg');
  expect(file('cat', 'image/jpeg')).toBe('cat.jpg');
});

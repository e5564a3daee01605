import { memo, type ReactNode } from 'react';
import { Text, type TextStyle } from 'react-native';

import { READING_FONT_FAMILIES, READING_TEXT_ALLOW_FONT_SCALING } from '../model/readingDisplay';
import { otherFontInLine } from '../platform/otherFontInLine';

/** How the prose is set. Must stay the same object while nothing changes. */
export type ProseStyle = TextStyle & { lineHeight: number };

/**
 * The text of a page. While it is being written only its last paragraph is drawn anew: the others are
 * finished and stay as they are.
 */
export const StoryProse = ({ text, style }: { text: string; style: ProseStyle }) =>
  paragraphsOf(text).map((paragraph, place) => (
    <Paragraph key={place} {...paragraph} style={style} />
  ));

interface ParagraphProps {
  text: string;
  /** Space above it, in lines. */
  space: number;
}

const Paragraph = memo(function Paragraph({
  text,
  space,
  style,
}: ParagraphProps & { style: ProseStyle }) {
  return (
    <Text
      allowFontScaling={READING_TEXT_ALLOW_FONT_SCALING}
      style={[style, { marginTop: Math.round(style.lineHeight * space) }]}
    >
      {withBetterLetters(text, style.fontFamily)}
    </Text>
  );
});

const isChinese = (text: string): boolean => /[\u3040-\u9fff]/.test(text);

/** Sets what a reading font draws badly in another one. */
function withBetterLetters(text: string, font: string | undefined): ReactNode {
  // Made for Chinese, the fonts set these marks as wide as a character and tear other languages apart.
  if (!isChinese(text)) return inFont('serif', text, /([‘’“”…]+)/);
  // In this one font these characters are black boxes.
  if (font !== READING_FONT_FAMILIES.song) return text;
  return inFont(READING_FONT_FAMILIES.serif, text, /([回圃圄圊崮徊痼蛔]+)/);
}

const inFont = (fontFamily: string, text: string, letters: RegExp): ReactNode =>
  text.split(letters).map((part, place) =>
    place % 2 === 0 ? (
      part
    ) : (
      <Text key={place} style={[otherFontInLine, { fontFamily }]}>
        {part}
      </Text>
    ),
  );

function paragraphsOf(text: string): ParagraphProps[] {
  const lines = text.split('\n');
  return lines.flatMap((line, place) => {
    if (line.trim() === '') return [];
    if (place === 0) return [{ text: line, space: 0 }];
    // An empty line parts more than a mere line break, as between the lines of a letter.
    return [{ text: line, space: lines[place - 1]?.trim() === '' ? 0.5 : 0.25 }];
  });
}

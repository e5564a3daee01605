import { memo, type ReactNode } from 'react';
import { Text, type TextStyle } from 'react-native';

import { READING_TEXT_ALLOW_FONT_SCALING } from '../model/readingDisplay';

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
      {isChinese(text) ? text : withNarrowQuotes(text)}
    </Text>
  );
});

const isChinese = (text: string): boolean => /[\u3040-\u9fff]/.test(text);

/**
 * The reading fonts are made for Chinese: they set these marks as wide as a character, which tears
 * other languages apart. The system's font sets them as letters.
 */
const withNarrowQuotes = (text: string): ReactNode =>
  text.split(/([‘’“”…]+)/).map((part, place) =>
    place % 2 === 0 ? (
      part
    ) : (
      <Text key={place} style={{ fontFamily: 'serif' }}>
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

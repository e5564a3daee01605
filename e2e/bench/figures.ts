/**
 * Turns measured numbers into a verdict and a table. A figure carries its own unit and limit, and
 * the same test for slowness serves the printed verdict and whoever sets the exit code.
 */
export interface Figure {
  name: string;
  measured: number;
  unit: 'ms' | 'times';
  /** Missing where the figure only informs. */
  limit?: number;
}

/** One slow moment of the machine must not decide. */
export function median(values: number[]): number {
  const sorted = [...values].sort((a, b) => a - b);
  // With an even count this is the upper of the two middle values: 1, 2, 3, 4 gives 3.
  return sorted[Math.floor(sorted.length / 2)]!;
}

/**
 * A figure exactly at its limit passes; one without a limit can't fail.
 */
export const isTooSlow = ({ measured, limit = Infinity }: Figure): boolean => measured > limit;

export function printFigures(figures: Figure[]): void {
  const rows = figures.map((figure) => [
    figure.name,
    amount(figure.measured, figure),
    figure.limit === undefined ? '' : amount(figure.limit, figure),
    figure.limit === undefined ? '' : isTooSlow(figure) ? 'too slow' : 'ok',
  ]);
  const table = [['', 'measured', 'limit', ''], ...rows];
  // The header row counts towards the widths; the verdict stands last and needs none.
  const widths = [0, 1, 2].map((column) => Math.max(...table.map((row) => row[column]!.length)));
  for (const [name = '', measured = '', limit = '', verdict = ''] of table) {
    const cells = [
      name.padEnd(widths[0]!),
      measured.padStart(widths[1]!),
      limit.padStart(widths[2]!),
    ];
    console.log([...cells, verdict].join('   ').trimEnd());
  }
}

const amount = (value: number, { unit }: Figure): string =>
  unit === 'ms' ? `${Math.round(value)} ms` : `${value.toFixed(2)} ×`;

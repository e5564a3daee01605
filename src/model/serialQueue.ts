/**
 * A line in which operations run one after another, in the order they came. A failure reaches the
 * operation's own caller; the next one starts all the same.
 */
export function serialQueue() {
  let last: Promise<unknown> = Promise.resolve();

  return function inLine<Result>(operation: () => Promise<Result>): Promise<Result> {
    const run = last.then(operation);
    last = run.catch(() => undefined);
    return run;
  };
}

import type { ContentfulStatusCode } from 'hono/utils/http-status';

/**
 * Thrown where a request cannot be served. The player reads the text, so it comes in both
 * languages; statuses of a host in trouble (408, 421, 502 to 504 …) are for staged faults alone.
 */
export class Refusal extends Error {
  constructor(
    readonly status: ContentfulStatusCode,
    readonly zh: string,
    readonly en: string,
    readonly headers: Record<string, string> = {},
  ) {
    super(en);
  }
}

export const notFound = () => new Refusal(404, '没有找到。', 'Not found.');

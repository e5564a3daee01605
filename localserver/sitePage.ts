/*
 * Builds a complete HTML document around a piece of content. The title is used twice, in the
 * browser tab with the product name behind it and as the heading, and the locale sets the lang
 * attribute: "zh" becomes "zh-CN", anything else "en". The styles stand inside the page, so it
 * needs no separate stylesheet, and they cover buttons and images that the content may bring
 * along.
 */
import { html } from 'hono/html';
import type { HtmlEscapedString } from 'hono/utils/html';

import type { AppLocale } from '../src/locale/text';

/**
 * What the html tag returns: a string marked as already escaped, or a promise of one when an
 * inserted value has to be awaited. Content must have this type because a plain string would be
 * escaped again on insertion, and its tags would appear on the page as text.
 */
type Html = HtmlEscapedString | Promise<HtmlEscapedString>;

/** A plain page for the system browser. */
export const sitePage = (locale: AppLocale, title: string, content: Html): Html =>
  html`<!doctype html>
    <html lang="${locale === 'zh' ? 'zh-CN' : 'en'}">
      <head>
        <meta charset="utf-8" />
        <meta name="viewport" content="width=device-width, initial-scale=1" />
        <title>${title} · Sorbix</title>
        <style>
          body {
            margin: 0 auto;
            max-width: 34rem;
            padding: 3rem 1.25rem;
            font:
              1.05rem/1.7 Georgia,
              'Noto Serif SC',
              serif;
            color: #2d261e;
            background: #faf6ef;
          }
          h1 {
            font-size: 1.6rem;
            line-height: 1.3;
          }
          img {
            width: 100%;
            border-radius: 12px;
          }
          button,
          .button {
            display: inline-block;
            padding: 0.7rem 1.3rem;
            margin: 0.5rem 0.5rem 0 0;
            border: 0;
            border-radius: 10px;
            font: inherit;
            color: #fff;
            background: #7c5a36;
            text-decoration: none;
          }
        </style>
      </head>
      <body>
        <h1>${title}</h1>
        ${content}
      </body>
    </html>`;

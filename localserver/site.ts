/*
 * Answers the browser pages and version manifests that the app links to. The manifest is built
 * once from app.json, so both manifest addresses and the Android download page report the same
 * version. A world page is looked up in the shared state at the time of the request, while the
 * handbook and download pages take their language from the first part of the path. Handlers that
 * return HTML wrap their content with sitePage; the code here reads state and changes nothing in
 * it.
 */
import { html } from 'hono/html';

import release from '../app.json';
import type { AppLocale } from '../src/locale/text';
import { notFound } from './refusal';
import type { LocalApp } from './request';
import { sitePage } from './sitePage';
import type { Store } from './store';
import { isListed } from './worlds';

/** Pages of the public web site that the app links to, and the release manifests. */
export function addSite(app: LocalApp, { state }: Store): void {
  // The app's own version: with a newer one every start would offer an update.
  const manifest = {
    version: release.expo.version,
    version_code: release.expo.android.versionCode,
    apk_url: 'https://example.com/sorbix.apk',
  };
  // Both manifest addresses answer with the same object, so a field added to it shows up at each
  // of them.
  app.get('/download/android/file/latest.json', (c) => c.json(manifest));
  app.get('/android/latest.json', (c) => c.json(manifest));

  app.get('/worlds/:world', (c) => {
    // The search runs anew for every request over state.worlds, so a world added while the server
    // runs is found without registering a route. It compares the record's world_id, not its
    // bible_id, and takes the first match.
    const world = state.worlds.find(({ record }) => record.world_id === c.req.param('world'));
    // An unknown id and a world that is not listed end in the same refusal, so the answer does not
    // reveal that an unlisted world exists. The throw also narrows the type: below it, world is
    // defined.
    if (!world || !isListed(world)) throw notFound();
    // sitePage needs a string as title, so a record without one gets an empty heading. The default
    // covers undefined only, not null.
    const { title = '', blurb, cover_image_url } = world.record;
    // The page speaks the language stored with the world, since this path carries no locale. The
    // html tag escapes what is put into it: a blurb of "<b>hi</b>" shows those characters as text
    // instead of turning bold. The finished fragment is marked as escaped, so sitePage inserts its
    // img and p tags unchanged.
    return c.html(
      sitePage(
        world.locale,
        title,
        html`<img src="/media/${cover_image_url}" alt="" />
          <p>${blurb}</p>`,
      ),
    );
  });

  // Turns the plain string of a route parameter into an AppLocale without a cast. "zh" stays "zh"
  // and anything else becomes "en"; the routes below admit only these two, so the fallback matters
  // only if a route pattern is widened.
  const inLocale = (locale: string): AppLocale => (locale === 'zh' ? 'zh' : 'en');

  // The pattern in braces is part of the route: /zh/learn/creator and /en/learn/creator match,
  // while /fr/learn/creator does not reach this handler at all. A further language therefore needs
  // a change here, in inLocale and in the choice of text below.
  app.get('/:locale{zh|en}/learn/creator', (c) => {
    const locale = inLocale(c.req.param('locale'));
    // Title and body are chosen together, and the same locale goes on to sitePage, so the lang
    // attribute agrees with the words on the page.
    return c.html(
      locale === 'zh'
        ? sitePage(
            locale,
            '创作者手册',
            html`<p>先写一个想走进去的地方，再写一个不肯让路的人。</p>`,
          )
        : sitePage(
            locale,
            'Creator handbook',
            html`<p>
              Write a place that one wants to enter. Then write somebody who stands in the way.
            </p>`,
          ),
    );
  });

  // Takes the same two locales as the handbook route. It stands apart from
  // /download/android/file/latest.json, which has no locale in its path and answers with JSON.
  app.get('/:locale{zh|en}/download/android', (c) => {
    const locale = inLocale(c.req.param('locale'));
    // The version comes from the manifest object and not from a second reading of app.json, so the
    // number a person reads here is the one the app receives from the manifest routes.
    return c.html(
      locale === 'zh'
        ? sitePage(locale, '下载 Android 版', html`<p>当前版本 ${manifest.version}。</p>`)
        : sitePage(locale, 'Sorbix for Android', html`<p>Current version ${manifest.version}.</p>`),
    );
  });
}

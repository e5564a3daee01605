/*
 * Holds the explore choices and derives the screen from them. The choices go to the hooks that
 * supply the lists and the search; exploreContent then names the view, and that name picks the one
 * list WorldFeed gets, along with the heading, the note for an empty list and the footer. A
 * pressed world passes through openWorld, which sets openedWorld for a signed-in user and shows an
 * alert otherwise. The start and profile dialogs are visible exactly while their world or id is
 * set, so clearing that state is what closes them.
 */
import { useCallback, useMemo, useState } from 'react';

import { StartWorldModal } from '../launch/StartWorldModal';
import { t } from '../locale/text';
import type { AccountUser } from '../model/accountUser';
import type { ReaderTarget } from '../model/readerTarget';
import type { AdventureWorld } from '../model/world';
import { showAlert } from '../ui/showAlert';
import { PublicUserProfileModal } from '../worlds/PublicUserProfileModal';
import { CategorySheet } from './CategorySheet';
import { ContentHeading, CurrentFeed } from './ContentHeading';
import { ExploreHeader } from './ExploreHeader';
import { exploreContent, firstExploreChoices, type ExploreChoices } from './exploreView';
import { FollowingSignIn } from './FollowingSignIn';
import { ListState } from './ListState';
import { useCoverPrefetch } from './useCoverPrefetch';
import { useExploreLists } from './useExploreLists';
import { useWorldSearch } from './useWorldSearch';
import { WorldFeed } from './WorldFeed';

interface ExploreScreenProps {
  user: AccountUser | null;
  /** False while the sign-in is being checked: nothing loads then, not even from the cache. */
  networkReady?: boolean;
  onOpenReader: (target: ReaderTarget) => void;
  onNeedSignIn: () => void;
}

/** The first screen: where players find worlds to play. */
export function ExploreScreen({
  user,
  networkReady = true,
  onOpenReader,
  onNeedSignIn,
}: ExploreScreenProps) {
  const [choices, setChoices] = useState(firstExploreChoices);
  const [sheetOpen, setSheetOpen] = useState(false);
  const [openedWorld, setOpenedWorld] = useState<AdventureWorld>();
  const [publicId, setPublicId] = useState<number>();
  // Merges into the newest choices and not those of this render, so that several changes before
  // the next render all survive.
  const choose = (change: Partial<ExploreChoices>) => setChoices((old) => ({ ...old, ...change }));

  const lists = useExploreLists(choices, user?.user_id, networkReady);
  const { forYou, featured, hot, recent, ranked, following, inCategory } = lists;
  // Memoised so that the array stays the same until one of the four lists changes, as both the
  // prefetch and the search receive it. A world that is in two lists stands here twice.
  const loaded = useMemo(
    () => [...forYou.worlds, ...featured.worlds, ...hot.worlds, ...recent.worlds],
    [forYou.worlds, featured.worlds, hot.worlds, recent.worlds],
  );
  useCoverPrefetch(loaded, networkReady);
  useCoverPrefetch(ranked.worlds, networkReady);
  useCoverPrefetch(following.worlds, networkReady);
  // With a category chosen, the search is given that category's worlds; without one, those of the
  // four discover feeds.
  const search = useWorldSearch(
    choices.searchText,
    choices.category,
    choices.category === '' ? loaded : inCategory.worlds,
    networkReady,
  );

  // Until there are recommendations the editors' choice keeps their place: nothing below it moves.
  const isWaiting = forYou.worlds.length === 0 && (forYou.loading || forYou.failed);
  // Recommendations that came back empty without a failure are taken as they are: the carousel
  // then gets an empty array and goes away.
  const promoted = isWaiting ? featured.worlds : forYou.worlds;

  const signedIn = user !== null;
  // Must depend on signedIn: otherwise a world pressed after signing in would still bring up the
  // alert.
  const openWorld = useCallback(
    (world: AdventureWorld) => {
      if (signedIn) setOpenedWorld(world);
      else {
        void showAlert(
          t('请先登录', 'Sign in required'),
          t('登录后才能开始游玩。', 'Sign in to play.'),
        );
      }
    },
    [signedIn],
  );

  const selectCategory = (category: string) => {
    // Choosing the current category again clears it: with 'a' chosen, 'a' gives '' and 'b' gives
    // 'b'.
    choose({ category: category === choices.category ? '' : category });
    // The header's pills come through here as well. The sheet is closed then, and this changes
    // nothing.
    setSheetOpen(false);
  };

  const content = exploreContent(choices);
  // The outer keys must cover the results of exploreContent and the inner ones the feeds; a gap
  // would give undefined, and reading list.loading would throw. The recommend feed is the same
  // list that fills the carousel.
  const list = {
    search,
    following,
    chart: ranked,
    category: inCategory,
    discover: { featured, recent, hot, recommend: forYou }[choices.feed],
  }[content];
  // Loading with no worlds gives undefined, loading with 3 already there gives 3, and finished
  // with none gives 0. ContentHeading relies on this to tell searching from finding nothing.
  const foundCount = list.loading && list.worlds.length === 0 ? undefined : list.worlds.length;
  // When true, the sign-in card replaces the heading, and the note for an empty list is left out
  // so that the two do not stand together.
  const mustSignIn = content === 'following' && !signedIn;

  return (
    <>
      <WorldFeed
        list={list}
        isChart={content === 'chart'}
        onOpenWorld={openWorld}
        header={
          <>
            <ExploreHeader
              choices={choices}
              onChoose={choose}
              onSelectCategory={selectCategory}
              onOpenCategories={() => setSheetOpen(true)}
              promoted={promoted.length === 0 && forYou.loading ? undefined : promoted}
              onOpenWorld={openWorld}
            />
            {mustSignIn ? (
              <FollowingSignIn onSignIn={onNeedSignIn} />
            ) : (
              <ContentHeading choices={choices} onChoose={choose} foundCount={foundCount} />
            )}
          </>
        }
        instead={mustSignIn ? null : <ListState choices={choices} {...list} />}
        footer={content === 'discover' ? <CurrentFeed feed={choices.feed} /> : null}
      />
      <StartWorldModal
        visible={openedWorld !== undefined}
        world={openedWorld}
        signedIn={signedIn}
        onClose={() => setOpenedWorld(undefined)}
        onRequireSignIn={onNeedSignIn}
        onOpenPublicProfile={setPublicId}
        onStarted={({ sessionId, title }) => {
          // The start dialog shows as long as a world is set, so it is cleared before the reader
          // takes over.
          setOpenedWorld(undefined);
          onOpenReader({ kind: 'adventure', sessionId, title });
        }}
      />
      <PublicUserProfileModal
        visible={publicId !== undefined}
        publicId={publicId}
        user={user}
        onClose={() => setPublicId(undefined)}
        onNeedSignIn={onNeedSignIn}
        onOpenWorld={(world) => {
          // Opening a profile from the start dialog leaves openedWorld set. Closing the profile
          // alone keeps that world, while choosing one here replaces it.
          setPublicId(undefined);
          setOpenedWorld(world);
        }}
      />
      {sheetOpen && (
        <CategorySheet
          category={choices.category}
          onSelect={selectCategory}
          onClose={() => setSheetOpen(false)}
        />
      )}
    </>
  );
}

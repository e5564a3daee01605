/*
 * Offers portraits for one character from three collections: the player pool, the work's own
 * pictures and the system's. `usePortraitLibrary` supplies the first and the last once loaded,
 * while the work's items are computed from the props. Pressing a tile either explains how to
 * unlock it, or passes a patch to `onSelect` and closes the picker. The outer component remembers
 * the category between openings; the inner one is mounted afresh by its key and forgets the rest.
 */
import { useState } from 'react';
import { ActivityIndicator, FlatList, Modal, Text, useWindowDimensions, View } from 'react-native';

import { getAppLocale, t } from '../locale/text';
import { workPortraitItems, type PortraitLibraryItem } from '../model/portraitItem';
import type { SystemAvatarCategory } from '../model/portraitLibrary';
import { portraitSelectionPatch } from '../model/portraitPatch';
import type { RosterEntity } from '../model/rosterEntity';
import { firstText, textOf } from '../model/unknown';
import type { WorkAsset } from '../model/world';
import { makeLiveStyles } from '../theme/makeLiveStyles';
import { colors, spacing } from '../theme/tokens';
import { PanelHeader } from '../ui/PanelHeader';
import { PillChoices } from '../ui/PillChoices';
import { SafeModalShell } from '../ui/SafeModalShell';
import { Segmented } from '../ui/Segmented';
import { showAlert } from '../ui/showAlert';
import { styles as appStyles } from '../ui/styles';
import { useOpenings } from '../ui/useOpenings';
import { PortraitTile } from './PortraitTile';
import { usePortraitLibrary } from './usePortraitLibrary';

interface PortraitChoiceProps {
  /** The world whose portraits players may use: its `bible_id`, else its id. */
  worldId?: string;
  /** Who gets the portrait. */
  entity: RosterEntity | undefined;
  /** The pictures of the world or save. */
  workAssets: WorkAsset[];
  onClose: () => void;
  onSelect: (portrait: Partial<RosterEntity>) => void;
}

/** A ready-made portrait for one character, from the libraries that are open to the player. */
export function PortraitLibraryPickerModal({
  visible,
  ...choice
}: PortraitChoiceProps & { visible: boolean }) {
  const openings = useOpenings(visible);
  // Kept out here because a new key throws away the state of `PortraitChoice`; the category would
  // otherwise be back at "All" after each opening.
  const [category, setCategory] = useState('');
  return (
    <Modal visible={visible} animationType="slide" onRequestClose={choice.onClose}>
      <SafeModalShell>
        <PortraitChoice
          key={`${openings} ${choice.worldId}`}
          {...choice}
          category={category}
          onCategory={setCategory}
        />
      </SafeModalShell>
    </Modal>
  );
}

type Collection = 'player' | 'work' | 'system';

function PortraitChoice({
  worldId,
  entity,
  workAssets,
  onClose,
  onSelect,
  category,
  onCategory,
}: PortraitChoiceProps & { category: string; onCategory: (key: string) => void }) {
  // Undefined until something has loaded, and that is what separates the spinner from the sentence
  // about an empty collection.
  const library = usePortraitLibrary(worldId);
  // Needed before the state below, whose first value depends on how many items there are.
  const workItems = workPortraitItems(workAssets, entity);
  // Runs once per mount, so later props do not move the player to another collection. A world
  // opens the player pool; without one, two pictures of the work would open 'work', and none would
  // open 'system'.
  const [collection, setCollection] = useState<Collection>(() => {
    if (worldId) return 'player';
    return workItems.length > 0 ? 'work' : 'system';
  });
  const { columns, tileWidth } = useTileGrid();

  // The defaults let the counts read 0 and the lists stay empty while the library is loading.
  const { player = [], system = [], systemCategories = [] } = library ?? {};
  const items = { player, work: workItems, system };
  // The category narrows the system collection alone, so a remembered one does nothing in the
  // other two. The count on the "System" segment stays that of the whole collection.
  const shown =
    collection === 'system' && category !== ''
      ? system.filter(({ category_id }) => category_id === category)
      : items[collection];

  const choose = (item: PortraitLibraryItem) => {
    // Only an explicit `false` locks a portrait; an item that says nothing about it can be chosen.
    // The picker stays open behind the alert, so another tile can be tried.
    if (item.is_unlocked === false) {
      void showAlert(t('尚未解锁', 'Not unlocked'), unlockText(item));
      return;
    }
    // Hands over the fields to be merged into the character, not the library item itself. The
    // caller writes them into its working copy, so nothing is saved yet.
    onSelect(portraitSelectionPatch(item));
    onClose();
  };

  return (
    <View style={appStyles.flex}>
      <PanelHeader
        title={t('选择立绘', 'Choose portrait')}
        hint={t(
          '玩家池、本作解锁立绘与系统立绘',
          'Player pool, work unlocks, and system portraits',
        )}
        onClose={onClose}
      />
      <View style={styles.choices}>
        <Segmented<Collection>
          value={collection}
          onChange={setCollection}
          options={[
            { value: 'player', label: `${t('玩家池', 'Player pool')} ${player.length}` },
            { value: 'work', label: `${t('本作专属', 'Work-only')} ${workItems.length}` },
            { value: 'system', label: `${t('系统', 'System')} ${system.length}` },
          ]}
        />
        {collection === 'system' && systemCategories.length > 0 && (
          <CategoryPills categories={systemCategories} taken={category} onTake={onCategory} />
        )}
      </View>
      <FlatList
        // A list cannot change its number of columns.
        key={columns}
        numColumns={columns}
        data={library ? shown : []}
        keyExtractor={({ id }) => id}
        renderItem={({ item }) => (
          <PortraitTile item={item} width={tileWidth} onPress={() => choose(item)} />
        )}
        ListEmptyComponent={
          library ? (
            <Text style={[appStyles.mutedText, styles.empty]}>
              {t('这里还没有可用立绘。', 'No portraits are available here yet.')}
            </Text>
          ) : (
            <ActivityIndicator color={colors.primaryLight} style={styles.empty} />
          )
        }
        columnWrapperStyle={styles.row}
        contentContainerStyle={styles.grid}
      />
    </View>
  );
}

/**
 * Puts the hint first and each condition on a line of its own, skipping empty ones. The general
 * sentence appears only when nothing at all is left.
 */
function unlockText({ unlock_hint, unlock_conditions = [] }: PortraitLibraryItem): string {
  const lines = [unlock_hint, ...unlock_conditions].filter(Boolean);
  if (lines.length > 0) return lines.join('\n');
  return t('达成作者设置的条件后即可使用。', "Meet the creator's conditions to use this portrait.");
}

interface CategoryPillsProps {
  categories: SystemAvatarCategory[];
  /** Empty for all of them. */
  taken: string;
  onTake: (key: string) => void;
}

function CategoryPills({ categories, taken, onTake }: CategoryPillsProps) {
  // A category may lack a name in one language, so each language passes the other's label as its
  // second choice.
  const inEnglish = getAppLocale() === 'en';
  return (
    <PillChoices
      scrolls
      label={t('类目', 'Categories')}
      value={taken}
      choices={[
        { value: '', label: t('全部', 'All') },
        ...categories.map(({ key, label_zh, label_en }) => ({
          value: textOf(key),
          label: inEnglish ? firstText(label_en, label_zh) : firstText(label_zh, label_en),
        })),
      ]}
      onChange={onTake}
    />
  );
}

/**
 * The least width of a tile; `useTileGrid` widens the tiles from here until a row is full.
 */
const SMALLEST_TILE = 96;
/**
 * Used both in the sum below and as the real gap of a row; the two have to agree, or the tiles
 * would not fill the row exactly.
 */
const GAP = 10;

/** As many tiles a row as fit: three on most phones. */
function useTileGrid() {
  // Takes off the padding that `styles.grid` puts on the left and the right, so the two must
  // change together.
  const width = useWindowDimensions().width - 2 * spacing.lg;
  // A row of n tiles has n - 1 gaps, so one more gap is added to the width before dividing. In a
  // window 390 wide with 16 of padding a side, 358 remain: 368 / 106 is 3.47, which makes 3
  // columns. The lower bound of 1 prevents a division by zero where not even one tile fits.
  const columns = Math.max(1, Math.floor((width + GAP) / (SMALLEST_TILE + GAP)));
  // Shares out what is left over: for a width of 358 and 3 columns, 368 / 3 - 10 is about 112.7,
  // and three such tiles with two gaps make 358 again.
  return { columns, tileWidth: (width + GAP) / columns - GAP };
}

const styles = makeLiveStyles(() => ({
  choices: { gap: 12, paddingHorizontal: spacing.lg, paddingTop: spacing.md },
  grid: { gap: spacing.md, padding: spacing.lg, paddingTop: spacing.md },
  row: { gap: GAP },
  empty: { marginTop: 60, textAlign: 'center' },
}));

/*
 * Builds the portrait records that the seed data starts with: system avatars with their
 * categories, and four portraits lent by a creator. The system records carry both languages at
 * once and are made when the module loads. The creator's portraits are made on each call, because
 * their names pass through the caller's language function and come out in one language. Both kinds
 * get their picture fields from imageAssetAt, which is handed a path under portraits/.
 */
import type {
  CreatorPortraitAsset,
  SystemAvatarAsset,
  SystemAvatarCategory,
} from '../../src/model/portraitLibrary';
import { imageAssetAt } from '../imageAsset';
import type { Say } from './worldSeed';

/**
 * The keys are repeated by hand in the first column of the table below, so a renamed key has to
 * change in both places or its avatars belong to no category.
 */
export const SYSTEM_CATEGORIES: SystemAvatarCategory[] = [
  { key: 'road', label_zh: '旅人', label_en: 'Travellers' },
  { key: 'town', label_zh: '城里人', label_en: 'Townsfolk' },
  { key: 'study', label_zh: '书斋与宫廷', label_en: 'Study and court' },
];

/** Category, the world whose sky stands behind them, id, and the name in both languages. */
const people = [
  ['road', 'snow-line-post', 'courier', '信使', 'Courier'],
  ['road', 'dust-radio', 'pilgrim', '行脚人', 'Pilgrim'],
  ['road', 'lighthouse-letters', 'sailmaker', '补帆匠', 'Sailmaker'],
  ['road', 'debt-inn', 'border-guard', '边境守卫', 'Border guard'],
  ['road', 'monkey-holiday', 'falconer', '驯鹰人', 'Falconer'],
  ['road', 'orbital-greenhouse', 'mechanic', '机修师', 'Mechanic'],
  ['town', 'rent-due', 'night-porter', '夜班门房', 'Night porter'],
  ['town', 'baker-street', 'lamplighter', '点灯人', 'Lamplighter'],
  ['town', 'harbour-gazette', 'typesetter', '排字工', 'Typesetter'],
  ['town', 'last-bus', 'conductor', '售票员', 'Conductor'],
  ['town', 'patch-day', 'clockmaker', '钟表匠', 'Clockmaker'],
  ['town', 'glass-orchard', 'apothecary', '药师', 'Apothecary'],
  ['study', 'embroidered-court', 'scribe', '文书', 'Scribe'],
  ['study', 'outer-gate-ledger', 'archivist', '档案员', 'Archivist'],
  ['study', 'fox-night-school', 'astronomer', '观星人', 'Astronomer'],
  ['study', 'night-ferry', 'envoy', '使臣', 'Envoy'],
  ['study', 'bee-ledger', 'botanist', '植物学者', 'Botanist'],
  ['study', 'embroidered-court', 'judge', '判官', 'Judge'],
] as const;

/**
 * The look column picks the picture folder and is not copied into the record: the courier row
 * reads portraits/snow-line-post/courier.webp. Ids therefore have to be unique across the table
 * even where folders differ.
 */
export const SYSTEM_PORTRAITS = people.map(
  ([category_key, look, id, label_zh, label_en]): SystemAvatarAsset => ({
    id,
    label_zh,
    label_en,
    category_key,
    ...imageAssetAt(`portraits/${look}/${id}.webp`),
  }),
);

/** What the creator of The Night Ferry lends to the players of the own worlds. */
export const ferryPortraits = (t: Say): CreatorPortraitAsset[] =>
  [
    { id: 'oarsman', name: t('划桨人', 'Rower') },
    { id: 'roof-warden', name: t('屋顶看守', 'Roof warden') },
    { id: 'salt-trader', name: t('盐商', 'Salt trader') },
    { id: 'rope-maker', name: t('搓绳人', 'Rope maker') },
  ].map(({ id, name }) => ({
    id: `pt_${id}`,
    name,
    source: 'upload',
    payload: imageAssetAt(`portraits/night-ferry/${id}.webp`),
  }));

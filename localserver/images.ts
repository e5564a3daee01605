/*
 * Stores uploaded pictures, runs timed jobs for generated ones, and suggests maps and places. Both
 * generating routes go through startJob, which charges Echo, fixes the storage keys and puts the
 * job in the shared jobs map; the caller gets an id to poll with. The polling routes fetch the job
 * through jobOf and compare the clock with its doneAt. Nothing is drawn here: a finished job only
 * hands out keys and addresses built by imageAssetAt. The suggestion routes filter fixed lists and
 * charge nothing.
 */
import { randomUUID } from 'node:crypto';

import type { MapBatchStatus, MapPlan } from '../src/model/mapPlan';
import { listOf, numberFrom, recordsOf, textOf } from '../src/model/unknown';
import { lookNames } from './art/drawPicture';
import { seedFrom } from './art/noise';
import { imageAssetAt } from './imageAsset';
import { spend } from './ledger';
import { imageModelById } from './models';
import { notFound } from './refusal';
import { bodyOf, signedIn, textFor, type LocalApp, type LocalContext } from './request';
import type { Store } from './store';
import { keepUpload } from './uploads';

/** The app asks every two seconds: it finds each picture in the making first. */
const DRAWING_MS = 3000;

/** A picture in the making, or several maps. A restart forgets them; both hosts know them. */
interface Job {
  /**
   * Milliseconds since the epoch. From this moment on the job counts as done; no other flag is
   * kept.
   */
  doneAt: number;
  /**
   * The keys are settled when the job starts, but the polling routes hold them back until doneAt.
   */
  pictures: (MapPlan & { key: string })[];
}
/**
 * Polling leaves the entry in place, so asking again after completion gives the same answer.
 */
const jobs = new Map<string, Job>();

/** Pictures that players send, and pictures that they have drawn. */
export function addImages(app: LocalApp, store: Store): void {
  app.post('/v2/uploads/image', async (c) => {
    signedIn(c);
    const { file, thumbnail_shape: shape } = await c.req.parseBody();
    // A shape other than 'portrait', or none, files the upload under covers.
    const key = await keepUpload(store, file, shape === 'portrait' ? 'portraits' : 'covers');
    return c.json(imageAssetAt(key));
  });

  app.post('/v2/generate-image', async (c) => {
    // The model is split off, so the prompt that chooses the look depends on the rest of the wish
    // alone.
    const { model_id, ...wish } = await bodyOf(c);
    // A filled character_info wins over a map_label, while map_label only has to be present: an
    // empty label still makes a map.
    const folder = wish.character_info ? 'portraits' : 'map_label' in wish ? 'maps' : 'covers';
    const plan = { id: '', label: '', kind: '', prompt: JSON.stringify(wish) };
    return c.json({ task_id: startJob(c, store, model_id, folder, [plan]) });
  });

  app.get('/v2/image-tasks/:id', (c) => {
    const { doneAt, pictures } = jobOf(c);
    const key = pictures[0]?.key ?? '';
    return c.json(
      Date.now() < doneAt ? { status: 'running' } : { status: 'done', ...imageAssetAt(key) },
    );
  });

  app.post('/v2/generate-maps-batch', async (c) => {
    const { model_id, maps } = await bodyOf(c);
    const plans = recordsOf(maps).map(({ id, label, kind, prompt }) => ({
      id: textOf(id),
      label: textOf(label),
      kind: textOf(kind),
      prompt: textOf(prompt),
    }));
    return c.json({ batch_id: startJob(c, store, model_id, 'maps', plans) });
  });

  app.get('/v2/map-batches/:id', (c) => {
    const { doneAt, pictures } = jobOf(c);
    // One moment holds for the whole batch, so its items change from pending to done together.
    const isDone = Date.now() >= doneAt;
    const batch: MapBatchStatus = {
      status: isDone ? 'done' : 'running',
      items: pictures.map(({ label, kind, prompt, key }) => ({
        status: isDone ? 'done' : 'pending',
        label,
        kind,
        prompt,
        ...(isDone ? imageAssetAt(key) : { storage_key: '', url: '' }),
      })),
    };
    return c.json(batch);
  });

  app.post('/v2/plan-maps', async (c) => {
    signedIn(c);
    // Labels are compared as exact text in the language of this request.
    const known = listOf((await bodyOf(c)).existing_labels);
    const suggestions = mapIdeas(textFor(c)).filter(({ label }) => !known.includes(label));
    return c.json({ suggestions });
  });

  app.post('/v2/suggest-map-locations', async (c) => {
    signedIn(c);
    const { existing_labels, count } = await bodyOf(c);
    const known = listOf(existing_labels);
    const places = placeIdeas(textFor(c)).filter(({ label }) => !known.includes(label));
    // The cut comes after the filter, so known places don't use up the count: with two of the six
    // known and a count of 3, three of the other four are returned.
    return c.json({ suggestions: places.slice(0, numberFrom(count) ?? 3) });
  });
}

/** Takes the Echo and gives the job's id. New pictures have the look of a world that is there. */
function startJob(
  c: LocalContext,
  { state }: Store,
  modelId: unknown,
  folder: string,
  plans: MapPlan[],
): string {
  const account = signedIn(c);
  // An unknown model is refused here, before Echo is taken. Three maps with a model of 6 credits
  // cost 18.
  const cost = imageModelById(textOf(modelId)).cost_credits * plans.length;
  // This throws when the balance is too small, so it must stay ahead of jobs.set: a refused
  // request leaves no job behind.
  spend(state, account.id, 'generate_image', cost);
  const id = randomUUID();
  // The remainder turns the prompt's seed into a valid index of lookNames, so equal prompts share
  // a look. The job id and index still keep their keys apart.
  const pictures = plans.map((plan, index) => ({
    ...plan,
    key: `${folder}/${lookNames[seedFrom(plan.prompt) % lookNames.length]}/${id}-${index}.webp`,
  }));
  jobs.set(id, { doneAt: Date.now() + DRAWING_MS, pictures });
  return id;
}

function jobOf(c: LocalContext): Job {
  signedIn(c);
  // An id that is unknown, or was lost in a restart, ends in notFound.
  const job = jobs.get(c.req.param('id') ?? '');
  if (!job) throw notFound();
  return job;
}

type Say = (zh: string, en: string) => string;

/**
 * A function and not a constant, because the language is chosen anew for each request.
 */
const mapIdeas = (t: Say): MapPlan[] => [
  {
    id: 'world',
    label: t('世界全图', 'The known world'),
    kind: 'broad',
    prompt: t('海岸、山脉与主要道路', 'Coasts, mountains and the great roads'),
  },
  {
    id: 'region',
    label: t('故事发生的地区', 'Where the story begins'),
    kind: 'medium',
    prompt: t('村镇、河流与渡口', 'Villages, a river and its crossings'),
  },
  {
    id: 'city',
    label: t('老城', 'The old town'),
    kind: 'local',
    prompt: t('街巷、市场与城门', 'Lanes, a market and the gates'),
  },
  {
    id: 'house',
    label: t('主角的住处', 'Home'),
    kind: 'interior',
    prompt: t('几间屋子与一处暗门', 'A few rooms and a hidden door'),
  },
];

const placeIdeas = (t: Say) => [
  {
    label: t('渡口', 'The ferry landing'),
    blurb: t('船夫知道谁昨夜过了河。', 'The ferryman knows who crossed last night.'),
  },
  {
    label: t('夜市', 'The night market'),
    blurb: t('什么都买得到，除了实话。', 'Everything is for sale but the truth.'),
  },
  {
    label: t('钟楼', 'The bell tower'),
    blurb: t('钟已停了三年。', 'The bell has been silent for three years.'),
  },
  {
    label: t('旧图书馆', 'The old library'),
    blurb: t('有一层楼不在图纸上。', 'One of its floors is on no plan.'),
  },
  {
    label: t('山口驿站', 'The inn at the pass'),
    blurb: t('雪一来，路就断了。', 'The road closes with the first snow.'),
  },
  {
    label: t('盐仓', 'The salt store'),
    blurb: t('夜里有人在里面说话。', 'Somebody talks in there at night.'),
  },
];

import { getAppLocale, t } from '../locale/text';
import { untilAborted } from './abortSignals';
import { serverMessage } from './apiError';
import { requestHeaders } from './apiFetch';
import { getApiBase, markApiBaseSuccessful, switchApiBaseAfterFailure } from './apiHosts';
import { withForegroundNetworkPriority } from './networkPriority';
import { activeByokProfile } from './ownModels';
import { pause } from './pause';
import { applyStreamEvent, type StreamHandlers } from './turnEvents';
import { eventFromSseFrame, parseSseFrames, type StreamEvent } from './turnFrames';
import { loadStreamResume, NO_TASK, saveStreamResume } from './turnResumePoint';
import { afterEnding, type StreamEnding } from './turnRetry';

/** "start" goes on with the story without a move; "rewrite" belongs to the newest page. */
export type TurnInputType = 'choice' | 'custom' | 'start' | 'rewrite';

interface TurnInput {
  user_input: string;
  input_type: TurnInputType;
}

/**
 * Plays a turn: sends the player's input and hands the page over while the server writes it. All
 * other network work waits until it ends. The promise says only that it has ended; how, the
 * handlers hear.
 */
export const adventureNextStream = (
  saveId: string,
  userInput: string,
  inputType: TurnInputType,
  handlers: StreamHandlers,
): Promise<void> =>
  playTurn(saveId, 'next/stream', { user_input: userInput, input_type: inputType }, handlers);

/** Has the newest page written anew. */
export const adventureRewriteLatestStream = (
  saveId: string,
  handlers: StreamHandlers,
): Promise<void> =>
  playTurn(saveId, 'rewrite-latest/stream', { user_input: '', input_type: 'rewrite' }, handlers);

async function playTurn(
  saveId: string,
  pathSuffix: string,
  input: TurnInput,
  handlers: StreamHandlers,
): Promise<void> {
  const { signal } = handlers;
  try {
    await withForegroundNetworkPriority(() =>
      untilAborted(adventureStream(saveId, pathSuffix, input, handlers), signal),
    );
  } catch (failure) {
    if (!signal?.aborted) throw failure;
  }
}

/** After an abort this may still be waiting somewhere, but it asks and says nothing more. */
async function adventureStream(
  saveId: string,
  pathSuffix: string,
  input: TurnInput,
  handlers: StreamHandlers,
): Promise<void> {
  const { signal } = handlers;
  const headers = await requestHeaders({ headers: { 'Content-Type': 'application/json' } });
  const own = await activeByokProfile();
  const byok = own && {
    protocol: own.protocol,
    base_url: own.base_url,
    model: own.model,
    api_key: own.api_key,
  };
  let resume = await loadStreamResume(saveId);

  const moveTo = (point: typeof resume) => {
    if (point === resume) return;
    resume = point;
    // The page must not wait for the store. A lost write costs repeated chunks at worst.
    saveStreamResume(saveId, point).catch(() => undefined);
  };
  /** Says whether the call needs no further events. */
  const take = (event: StreamEvent): boolean => {
    if (signal?.aborted) return true;
    const applied = applyStreamEvent(event, resume, handlers);
    moveTo(applied.resume);
    return applied.ended;
  };

  for (let retries = 0; !signal?.aborted; retries += 1) {
    const base = await getApiBase();
    const { task_id, after_seq } = resume;
    const body = JSON.stringify({
      ...input,
      locale: getAppLocale(),
      task_id: task_id || undefined,
      after_seq,
      byok,
    });
    const url = `${base}/v2/adventure/sessions/${saveId}/${pathSuffix}`;
    const ending = await readPage(url, { method: 'POST', headers, body, signal }, take);
    if (signal?.aborted) return;

    const step = afterEnding(ending, resume.task_id !== '', retries);
    if (step.leaveHost) {
      const hostSwitch = switchApiBaseAfterFailure(base);
      if (step.retryAfterMs !== undefined) await hostSwitch;
    } else {
      markApiBaseSuccessful(base);
    }
    if (step.forgetTask) moveTo(NO_TASK);
    if (step.failure !== undefined) handlers.onError(step.failure);
    if (step.retryAfterMs === undefined) return;
    await pause(step.retryAfterMs);
  }
}

/** Sends one request and gives its events to `take` as they arrive, until that wants no more. */
async function readPage(
  url: string,
  request: RequestInit,
  take: (event: StreamEvent) => boolean,
): Promise<StreamEnding> {
  const response = await fetch(url, request).catch(() => undefined);
  if (!response) return { kind: 'dropped' };
  const { ok, status } = response;
  if (!ok) {
    const message = serverMessage(await response.json().catch(() => undefined));
    return {
      kind: 'refused',
      status,
      message: message || t(`生成失败（${status}）`, `Generation failed (${status})`),
    };
  }

  const reader = response.body?.getReader();
  if (!reader) return { kind: 'closed' };
  // Pieces end anywhere, also inside a character.
  const decoder = new TextDecoder();
  let buffer = '';
  try {
    for (;;) {
      const piece = await reader.read().catch(() => undefined);
      if (!piece) return { kind: 'dropped' };
      buffer += decoder.decode(piece.value, { stream: !piece.done });
      const { frames, rest } = parseSseFrames(buffer);
      // The last frame may come without its empty line.
      for (const frame of piece.done ? [...frames, rest] : frames) {
        const event = eventFromSseFrame(frame);
        if (event && take(event)) return { kind: 'finished' };
      }
      if (piece.done) return { kind: 'closed' };
      buffer = rest;
    }
  } finally {
    reader.cancel().catch(() => undefined);
  }
}

import {
  existsSync,
  mkdirSync,
  mkdtempSync,
  readFileSync,
  renameSync,
  rmSync,
  writeFileSync,
} from 'node:fs';
import { tmpdir } from 'node:os';
import { dirname, join } from 'node:path';

import { isRecord } from '../src/model/unknown';
import type { FaultRule } from './faultRules';
import type { ServerState } from './state';

export interface Store {
  state: ServerState;
  /** Staged faults. They are not stored: a restart ends them. */
  faults: FaultRule[];
  /** Folder of uploaded files. */
  uploads: string;
  /** Folder of creators' published pages. */
  pages: string;
  /** Where these pages have an origin of their own. */
  creatorPort: number;
  log: (line: string) => void;
  /** Call it after a change that no writing request brought: those are noticed by themselves. */
  changed: () => void;
  close: () => void;
}

interface StoreOptions {
  /** Without a file the state lives as long as the server. */
  stateFile?: string;
  fresh: boolean;
  firstState: ServerState;
  creatorPort: number;
  log: (line: string) => void;
}

const WRITE_DELAY_MS = 200;

export function openStore({ stateFile, fresh, firstState, creatorPort, log }: StoreOptions): Store {
  const folder = stateFile ? dirname(stateFile) : mkdtempSync(join(tmpdir(), 'sorbix-server-'));
  const uploads = join(folder, 'uploads');
  const pages = join(folder, 'pages');
  for (const files of [uploads, pages]) {
    if (fresh) rmSync(files, { recursive: true, force: true });
    mkdirSync(files, { recursive: true });
  }

  const state = { ...firstState, ...(stateFile && !fresh ? readState(stateFile, log) : {}) };
  let timer: NodeJS.Timeout | undefined;
  let isOpen = true;

  /** A crash in mid-write must not cost the old state: the file is replaced in one step. */
  const write = () => {
    clearTimeout(timer);
    timer = undefined;
    if (!stateFile) return;
    writeFileSync(`${stateFile}.new`, JSON.stringify(state));
    renameSync(`${stateFile}.new`, stateFile);
  };

  write();
  return {
    state,
    faults: [],
    uploads,
    pages,
    creatorPort,
    log,
    changed: () => {
      // A request that was held back may end after the server.
      if (isOpen) timer ??= setTimeout(write, WRITE_DELAY_MS);
    },
    close: () => {
      isOpen = false;
      write();
      if (!stateFile) rmSync(folder, { recursive: true, force: true });
    },
  };
}

function readState(stateFile: string, log: (line: string) => void): Partial<ServerState> {
  if (!existsSync(stateFile)) return {};
  try {
    const stored: unknown = JSON.parse(readFileSync(stateFile, 'utf8'));
    if (isRecord(stored)) return stored;
  } catch (error) {
    if (!(error instanceof SyntaxError)) throw error;
  }
  const aside = `${stateFile}.damaged-${Date.now()}`;
  renameSync(stateFile, aside);
  log(`The stored state is damaged. It was set aside as ${aside}; the server begins anew.`);
  return {};
}

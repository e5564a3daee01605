/** The head start of the host that was used last. */
const PREFERRED_GRACE_MS = 1500;
const PREFERRED_PROBE_MS = 10000;
const OTHER_PROBE_MS = 6000;

/** What a race between hosts knows so far. */
export interface HostRace {
  preferred: string;
  preferredIsHealthy: boolean;
  /** The first of the others that answered healthy. */
  quickestOther: string | null;
  graceOver: boolean;
  /** How many answers are still out. */
  waitingFor: number;
}

/** The race after one host's answer. */
export function afterAnswer(race: HostRace, base: string, healthy: boolean): HostRace {
  const heard = { ...race, waitingFor: race.waitingFor - 1 };
  if (!healthy) return heard;
  if (base === race.preferred) return { ...heard, preferredIsHealthy: true };
  return { ...heard, quickestOther: race.quickestOther ?? base };
}

/** The host that has won, null when none is healthy, undefined while the race goes on. */
export function raceWinner(race: HostRace): string | null | undefined {
  if (race.preferredIsHealthy) return race.preferred;
  if (race.waitingFor === 0) return race.quickestOther;
  return race.graceOver && race.quickestOther !== null ? race.quickestOther : undefined;
}

/** Asks all hosts at once; the first of the list is the preferred one. */
export function firstHealthy(
  bases: string[],
  probe: (base: string, timeoutMs: number) => Promise<boolean>,
): Promise<string | null> {
  const [preferred] = bases;
  if (preferred === undefined) return Promise.resolve(null);

  return new Promise((resolve) => {
    let race: HostRace = {
      preferred,
      preferredIsHealthy: false,
      quickestOther: null,
      graceOver: false,
      waitingFor: bases.length,
    };
    const goOn = (next: HostRace) => {
      race = next;
      const winner = raceWinner(race);
      if (winner === undefined) return;
      clearTimeout(grace);
      resolve(winner);
    };
    const grace = setTimeout(() => goOn({ ...race, graceOver: true }), PREFERRED_GRACE_MS);

    for (const base of bases) {
      const timeoutMs = base === preferred ? PREFERRED_PROBE_MS : OTHER_PROBE_MS;
      void probe(base, timeoutMs).then((healthy) => goOn(afterAnswer(race, base, healthy)));
    }
  });
}

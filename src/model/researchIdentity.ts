import { trimmedText } from './unknown';

export interface ResearchIdentity {
  title: string;
  description: string;
  /** Nothing says which source work is meant, so it cannot be researched. */
  isEmpty: boolean;
  /** The server looks at the saved world: title and notes have to be saved first. */
  needsPersist: boolean;
}

/** What the search for a world's source work goes by: its title and its creator's notes. */
export function researchIdentityNeedsPersist(
  title: string | undefined,
  notes: string | undefined,
  savedTitle: string | undefined,
  savedNotes: string | undefined,
): ResearchIdentity {
  const identity = { title: trimmedText(title), description: trimmedText(notes) };
  return {
    ...identity,
    isEmpty: identity.title === '' && identity.description === '',
    needsPersist:
      identity.title !== trimmedText(savedTitle) ||
      identity.description !== trimmedText(savedNotes),
  };
}

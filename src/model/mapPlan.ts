/** A map that a world could have, as the server suggests it or a creator words it. */
export interface MapPlan {
  id: string;
  label: string;
  /** How much it shows, from a world to the inside of a house. */
  kind: string;
  /** What the picture is to look like. */
  prompt: string;
}

export interface MapPlanSuggestion extends MapPlan {
  selected: boolean;
}

/** Maps that are drawn together. */
export interface MapBatchStatus {
  /** "done" or "partial" when it has ended. */
  status: string;
  items: MapBatchItem[];
}

export interface MapBatchItem {
  /** "pending" while it is drawn, "done" when it can be seen; anything else failed. */
  status: string;
  label: string;
  kind: string;
  prompt: string;
  storage_key: string;
  url: string;
}

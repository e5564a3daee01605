/** A language model that writes the story. */
export interface PlatformModel {
  id: string;
  name: string;
  name_en: string;
  /** Echo for one turn. */
  cost_credits: number;
  /** The regular price while the model is on offer. */
  list_cost_credits?: number;
}

/** A model that draws pictures; the id "none" stands for no pictures. */
export interface ImageModel {
  id: string;
  name: string;
  cost_credits: number;
}

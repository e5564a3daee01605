import { useState } from 'react';

import { t } from '../locale/text';
import {
  buildAdventureEditedProfileFields,
  protagonistNotesFreeformText,
  type EditedProfileFields,
} from '../model/characterFields';
import type { RosterEntity } from '../model/rosterEntity';
import { markedProtagonists } from '../model/rosterRules';
import { recordsOf } from '../model/unknown';

/** An entry of the roster in the making. Places and factions travel along unseen. */
export interface CastMember {
  /** Stays with the entry while others come and go. */
  key: string;
  entity: RosterEntity;
  isProtagonist: boolean;
  /** Added here. The others keep their names, by which the story knows them. */
  isNew: boolean;
}

/** A copy of a roster to be edited, and what has become of it. */
export function useCast(entities: RosterEntity[] | undefined) {
  const [original] = useState(() => castOf(recordsOf(entities)));
  const [members, setMembers] = useState(original);
  return {
    members,
    /** For a member that was deleted meanwhile, nothing happens. */
    change(key: string, fields: Partial<RosterEntity>) {
      setMembers((now) =>
        now.map((member) =>
          member.key === key ? { ...member, entity: { ...member.entity, ...fields } } : member,
        ),
      );
    },
    add(): string {
      const id = `custom_${Date.now().toString(36)}`;
      const name = t('新角色', 'New character');
      const entity = { id, entity_id: id, name, role: 'supporting' };
      setMembers((now) => [...now, { key: id, entity, isProtagonist: false, isNew: true }]);
      return id;
    },
    remove(key: string) {
      setMembers((now) => now.filter((member) => member.key !== key));
    },
    result(): [RosterEntity[], EditedProfileFields] {
      const edited = entitiesOf(members);
      return [edited, buildAdventureEditedProfileFields(entitiesOf(original), edited)];
    },
  };
}

function castOf(entities: RosterEntity[]): CastMember[] {
  const protagonists = markedProtagonists(entities);
  return entities.map((entity, place) => {
    const isProtagonist = protagonists.includes(entity);
    const hasNotes = isProtagonist && entity.notes !== undefined;
    return {
      key: String(place),
      entity: hasNotes ? { ...entity, notes: protagonistNotesFreeformText(entity.notes) } : entity,
      isProtagonist,
      isNew: false,
    };
  });
}

const entitiesOf = (members: CastMember[]) => members.map(({ entity }) => entity);

import { recordOf, recordsOf, textOf, trimmedText, type UnknownRecord } from './unknown';

/**
 * The CSS classes that a world's scene rules add at this point of the story, in rule order. Takes
 * the rules and the save as the server sent them.
 */
export function resolveMobileSceneClasses(sceneRules: unknown, save: unknown): string[] {
  return recordsOf(sceneRules).flatMap((rule) => {
    const when = recordOf(rule.when);
    const fact = sceneFact(textOf(when.field), recordOf(save));
    const className = trimmedText(rule.addClass);
    if (fact === '' || className === '') return [];
    const contains = textOf(when.contains);
    const applies = (contains !== '' && fact.includes(contains)) || fact === textOf(when.equals);
    return applies ? [className] : [];
  });
}

function sceneFact(field: string, save: UnknownRecord): string {
  const scene = recordOf(recordOf(save.player_ui).scene);
  const opening = recordOf(save.opening_scene);
  switch (field) {
    case 'location':
      return textOf(scene.location_label) || textOf(opening.location);
    case 'situation':
      return textOf(opening.situation);
    case 'story_time':
      return textOf(scene.story_time) || textOf(save.story_time);
    case 'geography':
      return textOf(save.geography) || textOf(recordOf(save.world_bible).geography);
    case 'current_situation':
      return (
        textOf(recordOf(save.story_state).current_situation) || textOf(scene.situation_one_liner)
      );
    default:
      return '';
  }
}

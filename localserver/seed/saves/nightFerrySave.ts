/*
 * Supplies what is needed to seed a save that looks lived in: the answers to replay, and an
 * overlay for the save that results. Given to playedSave, the four answers make five pages, since
 * that loop starts with an empty input, so page indexes run from 0 to 4. The overlay then returns
 * a new save with a name, pictures, character moods, belongings, quests, messages and an agenda
 * added. Both parts take the same language function and should be called with the same language,
 * because translated names serve as keys. The picture table at the end is read when the overlay is
 * called, after the module has loaded.
 */
import type { AdventureSession } from '../../../src/model/adventureSession';
import type { Say } from '../worldSeed';

/** Answers that lead to the fifth page of "The Night Ferry"; the last one was typed. */
export const nightFerryAnswers = (t: Say): string[] => [
  t('先检查灯油，再解缆', 'Check the oil, then cast off'),
  t('问他鸟笼里原来装着什么', 'Ask what the cage used to hold'),
  t('付六个铜币，拉她上船', 'Pay the six coppers and pull her aboard'),
  t(
    '我把怀表贴到耳边，数它倒走了多少下。',
    'I hold the watch to my ear and count how many strokes it takes back.',
  ),
];

/** What else the player has done in that week, so that every part of the play state is filled. */
export function withNightFerryWeek(save: AdventureSession, t: Say): AdventureSession {
  // A save may lack these parts. The empty defaults let the spreads and lookups below work without
  // a check, but they stand in for undefined and not for null. The agenda gets no default, which
  // is why it is read with ?. further down.
  const { player_ui = {}, communication_state = {}, player_agenda } = save;
  // Characters in player_ui are keyed by display name, so these strings must equal the names
  // already used in the save, in the same language. If one differs, for example after a name is
  // changed in the world alone, the spread finds no earlier entry and a second character appears
  // beside the first. The message data below refers to the same diver by the id 'diver' and uses
  // the name for display, so the two must not be swapped.
  const [keeper, diver, pale] = [
    t('顾晚潮', 'Ottilie Marsh'),
    t('贝十七', 'Seventeen'),
    t('白先生', 'Mr. Pale'),
  ];
  // The given save is not changed: objects are copied level by level, with the old fields spread
  // first so that the values written here win. Abilities, items, quests and agenda entries go
  // after the existing ones, while contacts, conversations and events go before them; nothing
  // removes duplicate ids, so applying this twice would repeat them. Pending contact cards are
  // replaced outright. Pages 0, 3 and 4 take a picture from the table, and pages 1 and 2 keep
  // their own. The conversation's last_event_id, last_text, last_sender_id and last_turn_index
  // repeat event_2, so edit them together.
  return {
    ...save,
    save_name: t('苍鹭号的第一周', 'First week on the Heron'),
    opening: t(
      '灯还温着，上一任渡灯人却不见了。',
      'The lantern is still warm. The keeper before you is gone.',
    ),
    branch_prediction_enabled: true,
    player_note: t('多写对话，少写打斗。', 'More dialogue, fewer fights.'),
    turns: save.turns?.map((turn, index) => ({
      ...turn,
      illustration_url: PICTURES[index] ?? turn.illustration_url,
    })),
    player_ui: {
      ...player_ui,
      player_vars: {
        ...player_ui.player_vars,
        omen: t('逆流', 'Backward tide'),
        track_1: 'stage_1',
      },
      characters: {
        ...player_ui.characters,
        [keeper]: {
          ...player_ui.characters?.[keeper],
          status_line: t('在等你的解释。', 'Waiting for an explanation.'),
          mood_label: t('警惕', 'Wary'),
        },
        [diver]: {
          ...player_ui.characters?.[diver],
          status_line: t('浑身是水，心情很好。', 'Soaked, and in excellent spirits.'),
          mood_label: t('好奇', 'Curious'),
          preference_label: t('喜欢会还钱的人', 'Likes people who pay their debts'),
        },
        [pale]: {
          ...player_ui.characters?.[pale],
          status_line: t('留在船上，守着空鸟笼。', 'Still in the boat, minding an empty cage.'),
          mood_label: t('不安', 'Uneasy'),
        },
      },
      abilities: [
        ...(player_ui.abilities ?? []),
        {
          id: 'bell_sense',
          name: t('听钟', 'Bell sense'),
          category: 'talent',
          description: t(
            '数得清水下的钟敲了几下。',
            'You can count the strokes of the bell below.',
          ),
          status: 'locked',
          source: 'story',
        },
      ],
      inventory: [
        ...(player_ui.inventory ?? []),
        {
          id: 'oil_flask',
          name: t('一壶鲸油', 'Flask of whale oil'),
          quantity: 2,
          category: 'lamp',
          known_use: t('灯油 +30。', 'Lamp oil +30.'),
          reference_currency_id: 'coin',
          reference_unit_price: 8,
        },
        {
          id: 'door_knob',
          name: t('水下人家的门把手', 'Doorknob from a drowned house'),
          quantity: 3,
          category: 'salvage',
          sellable: true,
          notes: t('擦干净还能值几个钱。', 'Worth something once it is cleaned.'),
          reference_currency_id: 'coin',
          reference_unit_price: 6,
        },
        {
          id: 'salt_bread',
          name: t('盐面包', 'Salt bread'),
          quantity: 1,
          category: 'food',
          known_use: t('硬得能当锚。', 'Hard enough to anchor with.'),
        },
      ],
      quests: [
        ...(player_ui.quests ?? []).map((quest) =>
          quest.id === 'quest_missing_keeper' ? { ...quest, status: 'accepted' } : quest,
        ),
        {
          id: 'quest_first_fare',
          title: t('第一笔船钱', 'The first fare'),
          summary: t(
            '让一位乘客付钱，或者讲一件真事。',
            'Have one passenger pay, or tell you something true.',
          ),
          giver: keeper,
          status: 'completed',
          reward_granted: t('五铜币', 'Five coppers'),
        },
      ],
      map_pin_states: {
        ...player_ui.map_pin_states,
        pin_customs: { alert: true },
        pin_tower: {
          locked: true,
          locked_reason: t('今晚退潮后才看得见门。', 'Tonight, once the tide is out.'),
        },
      },
    },
    communication_state: {
      ...communication_state,
      contacts: [
        {
          id: 'contact_diver',
          character_id: 'diver',
          display_name: diver,
          relationship_label: t('搭档', 'Partner'),
          status: 'active',
          can_initiate_chat: true,
          portrait_url: 'portraits/night-ferry/diver.webp',
        },
        ...(communication_state.contacts ?? []),
      ],
      conversations: [
        {
          id: 'talk_diver',
          recipient_id: 'diver',
          character_id: 'diver',
          participants: ['protagonist', 'diver'],
          display_name: diver,
          status: 'active',
          last_turn_index: 3,
          last_event_id: 'event_2',
          last_text: t('袜子要羊毛的。', 'Wool socks, please.'),
          last_sender_id: 'diver',
          unread_count: 0,
        },
        ...(communication_state.conversations ?? []),
      ],
      events: [
        {
          id: 'event_1',
          conversation_id: 'talk_diver',
          event_type: 'message',
          actor_id: 'protagonist',
          from: 'protagonist',
          to: 'diver',
          text: t(
            '六个铜币付过了。袜子怎么算？',
            'The six coppers are paid. What about the socks?',
          ),
          turn_index: 3,
        },
        {
          id: 'event_2',
          conversation_id: 'talk_diver',
          event_type: 'message',
          actor_id: 'diver',
          from: 'diver',
          to: 'protagonist',
          text: t('袜子要羊毛的。', 'Wool socks, please.'),
          turn_index: 3,
        },
        ...(communication_state.events ?? []),
      ],
      pending_contact_cards: [
        { id: 'card_granny', display_name: t('阿婆', 'Granny Wick'), status: 'pending' },
      ],
    },
    player_agenda: {
      items: [
        ...(player_agenda?.items ?? []),
        {
          id: 'agenda_socks',
          text: t('给贝十七买一双羊毛袜', 'Buy Seventeen a pair of wool socks'),
          pressure: 'medium',
          due_in_days: 3,
        },
      ],
      hidden_count: 1,
    },
  };
}

/** Drawn already, by page. */
const PICTURES: Record<number, string> = {
  0: 'scenes/night-ferry/1.webp',
  3: 'scenes/night-ferry/market.webp',
  4: 'scenes/night-ferry/2.webp',
};

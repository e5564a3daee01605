/** The channels by which a world's characters can be reached, as the editor offers them. */
export interface CommunicationPreset {
  /**
   * Must be unique, because the lookup takes the first entry with this id.
   */
  id: string;
  /**
   * Names the preset itself and is not written into a record: "Modern phone" here goes with the
   * channel name "Phone" below.
   */
  labelZh: string;
  labelEn: string;
  /**
   * Must be an id from COMMUNICATION_ICONS, or resolving the stored record turns it into the
   * phone. Choosing an icon applies the first preset that has it, so a second preset with the same
   * icon would not be reached that way.
   */
  icon: string;
  /**
   * Free text for the resolver, which keeps whatever is not empty; the presets here repeat their
   * icon id.
   */
  channel: string;
  /**
   * Must be an id from COMMUNICATION_SKIN_OPTIONS, or resolving the stored record gives "modern".
   */
  skin: string;
  /** What the world calls the channel. */
  commLabelZh: string;
  /**
   * Applying the preset writes one of the two names as the record's label, so a later change of
   * language does not translate it.
   */
  commLabelEn: string;
  /** What the story engine is told of it. */
  flavorZh: string;
  /**
   * Stored like the name, in the one language that was active when the preset was applied.
   */
  flavorEn: string;
}

/** The first one stands in for an unknown preset. */
export const COMMUNICATION_PRESETS: readonly [CommunicationPreset, ...CommunicationPreset[]] = [
  {
    id: 'modern_phone',
    labelZh: '现代手机',
    labelEn: 'Modern phone',
    icon: 'phone',
    channel: 'phone',
    skin: 'modern',
    commLabelZh: '手机',
    commLabelEn: 'Phone',
    flavorZh: '现代手机与短信式即时通讯；正文可写震动、来电、未接来电。',
    flavorEn:
      'Modern phone and text-style instant messaging; prose may use vibration, calls, or missed calls.',
  },
  {
    id: 'owl_mail',
    labelZh: '猫头鹰信箱',
    labelEn: 'Owl post',
    icon: 'owl',
    channel: 'owl',
    skin: 'fantasy',
    commLabelZh: '猫头鹰信箱',
    commLabelEn: 'Owl post',
    flavorZh:
      '魔法世界通过猫头鹰递送短笺，可即时回信；正文写栖落、叼来信封、羽毛便签等，不要出现手机。',
    flavorEn:
      'Magical owl post delivers short letters with instant replies; prose uses perches, envelopes, and feather notes—no phones.',
  },
  {
    id: 'kasugai_crow',
    labelZh: '鎹鸦传书',
    labelEn: 'Kasugai crow',
    icon: 'crow',
    channel: 'crow',
    skin: 'fantasy',
    commLabelZh: '鎹鸦传书',
    commLabelEn: 'Crow messenger',
    flavorZh:
      '鬼杀队式鎹鸦递送口信与纸条，可即时回信；正文写鸦鸣、爪下纸条、队士传话等，不要出现手机。',
    flavorEn:
      'Crow messengers deliver notes and verbal orders with instant replies; prose uses crow calls and tied slips—no phones.',
  },
  {
    id: 'scroll_letter',
    labelZh: '飞鸽传书',
    labelEn: 'Scroll & letter',
    icon: 'scroll',
    channel: 'scroll',
    skin: 'fantasy',
    commLabelZh: '传书',
    commLabelEn: 'Letters',
    flavorZh: '卷轴、信函、飞鸽传书式远程联络，可即时回信。',
    flavorEn: 'Scrolls, letters, or carrier-bird messages with instant remote replies.',
  },
  {
    id: 'jade_slip',
    labelZh: '传音玉简',
    labelEn: 'Jade slip',
    icon: 'jade',
    channel: 'jade',
    skin: 'fantasy',
    commLabelZh: '传音玉简',
    commLabelEn: 'Jade slip',
    flavorZh:
      '宗门玉简、传音符式远程联络，可即时回信；正文写玉简发光、符纹亮起、灵识留音等，不要出现手机、飞鸽。',
    flavorEn:
      'Sect jade slips and talisman notes with instant replies; prose uses glowing jade, sigils, and spiritual imprints—no phones or carrier birds.',
  },
  {
    id: 'terminal_link',
    labelZh: '终端链路',
    labelEn: 'Terminal link',
    icon: 'terminal',
    channel: 'terminal',
    skin: 'terminal',
    commLabelZh: '终端',
    commLabelEn: 'Terminal',
    flavorZh: '科幻/赛博终端、全息链路或战术频道式即时通讯。',
    flavorEn: 'Sci-fi terminals, holo-links, or tactical channels for instant messaging.',
  },
];

/**
 * The resolver accepts just these ids. Its fallback "modern" is spelled out there and not taken
 * from the first place, so that id must not be renamed here alone.
 */
export const COMMUNICATION_SKIN_OPTIONS: readonly {
  id: string;
  labelZh: string;
  labelEn: string;
}[] = [
  { id: 'modern', labelZh: '现代', labelEn: 'Modern' },
  { id: 'fantasy', labelZh: '奇幻', labelEn: 'Fantasy' },
  { id: 'terminal', labelZh: '终端', labelEn: 'Terminal' },
  { id: 'minimal', labelZh: '极简', labelEn: 'Minimal' },
];

export interface CommunicationIcon {
  /**
   * Also becomes the channel of a record that has none: an icon "owl" alone resolves to the
   * channel "owl".
   */
  id: string;
  /**
   * May differ from the channel name of the preset with the same icon. It is written into a record
   * when the chosen icon has no preset, as with "message", or is unknown.
   */
  labelZh: string;
  labelEn: string;
  /** What a conversation without messages says. */
  emptyZh: string;
  /**
   * Chosen by the icon and not by the channel: a record with the icon "phone" and the channel
   * "drum" says "No messages yet".
   */
  emptyEn: string;
}

/** The first one stands in for an unknown icon. */
export const COMMUNICATION_ICONS: readonly [CommunicationIcon, ...CommunicationIcon[]] = [
  {
    id: 'phone',
    labelZh: '手机',
    labelEn: 'Phone',
    emptyZh: '还没有消息',
    emptyEn: 'No messages yet',
  },
  {
    id: 'message',
    labelZh: '消息',
    labelEn: 'Messages',
    emptyZh: '还没有消息',
    emptyEn: 'No messages yet',
  },
  {
    id: 'terminal',
    labelZh: '终端',
    labelEn: 'Terminal',
    emptyZh: '暂无通讯记录',
    emptyEn: 'No comm logs yet',
  },
  {
    id: 'scroll',
    labelZh: '传书',
    labelEn: 'Letters',
    emptyZh: '尚无来信',
    emptyEn: 'No letters yet',
  },
  {
    id: 'jade',
    labelZh: '玉简',
    labelEn: 'Jade slip',
    emptyZh: '玉简尚无回音',
    emptyEn: 'No jade replies yet',
  },
  {
    id: 'owl',
    labelZh: '猫头鹰信箱',
    labelEn: 'Owl post',
    emptyZh: '尚无猫头鹰来信',
    emptyEn: 'No owl post yet',
  },
  {
    id: 'crow',
    labelZh: '鎹鸦传书',
    labelEn: 'Crow messenger',
    emptyZh: '尚无鎹鸦传书',
    emptyEn: 'No crow messages yet',
  },
];

/**
 * Computed once when the module loads, in the order above, so a new icon joins without an edit
 * here. It has to stand below the list it reads.
 */
export const COMMUNICATION_ICON_OPTIONS = COMMUNICATION_ICONS.map(({ id }) => id);

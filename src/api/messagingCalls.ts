import type { AdventureSession } from '../model/adventureSession';
import type { CommunicationState } from '../model/communicationState';
import { answeredRecord } from './answers';
import { apiFetch } from './apiFetch';
import { savePath } from './saveCalls';
import { sendJson } from './sendJson';

/** Messages between the player and the characters of a save. Every answer is the whole state. */

const messagingPath = (saveId: string): string => `${savePath(saveId)}/communication`;

const groupPath = (saveId: string, groupId: string): string =>
  `${messagingPath(saveId)}/groups/${encodeURIComponent(groupId)}`;

async function change<State extends CommunicationState>(
  ...request: Parameters<typeof sendJson>
): Promise<State> {
  return answeredRecord(await sendJson(...request));
}

export const adventureGetCommunication = async (saveId: string): Promise<CommunicationState> =>
  answeredRecord(await apiFetch(messagingPath(saveId)));

/** Makes the contact and the conversation where there is none yet. */
export const adventureOpenCharacterConversation = (
  saveId: string,
  characterId: string,
): Promise<CommunicationState & { opened_conversation_id?: string }> =>
  change('POST', `${messagingPath(saveId)}/conversations`, { character_id: characterId });

export interface OutgoingMessage {
  text: string;
  /** The server acts once for such an id, however often it is sent. */
  client_event_id: string;
  page_index: number;
  conversation_id?: string;
  contact_id?: string;
  recipient_id?: string;
}

/** The answer already holds the character's reply, and what it changed in the save. */
export const adventureSendCommunicationMessage = (
  saveId: string,
  message: OutgoingMessage,
): Promise<CommunicationState & { player_state_update?: Partial<AdventureSession> }> =>
  change('POST', `${messagingPath(saveId)}/messages`, message);

export async function adventureMarkCommunicationRead(
  saveId: string,
  conversationId: string,
): Promise<void> {
  await sendJson('POST', `${messagingPath(saveId)}/read`, { conversation_id: conversationId });
}

export const adventureAcceptContactCard = (
  saveId: string,
  cardId: string,
): Promise<CommunicationState> =>
  change('POST', `${messagingPath(saveId)}/contact-cards/${cardId}/accept`);

/** The new group is the last one that the player owns. */
export const adventureCreateCommunicationGroup = (
  saveId: string,
  group: { display_name?: string; contact_ids: string[] },
): Promise<CommunicationState> => change('POST', `${messagingPath(saveId)}/groups`, group);

export const adventureRenameCommunicationGroup = (
  saveId: string,
  groupId: string,
  name: string,
): Promise<CommunicationState> =>
  change('PATCH', groupPath(saveId, groupId), { display_name: name });

export const adventureAddCommunicationGroupMembers = (
  saveId: string,
  groupId: string,
  contactIds: string[],
): Promise<CommunicationState> =>
  change('POST', `${groupPath(saveId, groupId)}/members`, { contact_ids: contactIds });

export const adventureRemoveCommunicationGroupMember = (
  saveId: string,
  groupId: string,
  memberId: string,
): Promise<CommunicationState> =>
  change('DELETE', `${groupPath(saveId, groupId)}/members/${encodeURIComponent(memberId)}`);

export const adventureLeaveCommunicationGroup = (
  saveId: string,
  groupId: string,
): Promise<CommunicationState> => change('POST', `${groupPath(saveId, groupId)}/leave`);

export const adventureDissolveCommunicationGroup = (
  saveId: string,
  groupId: string,
): Promise<CommunicationState> => change('DELETE', groupPath(saveId, groupId));

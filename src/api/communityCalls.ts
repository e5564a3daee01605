import { recordOf, textOf } from '../model/unknown';
import { apiFetch } from './apiFetch';

/** The picture that leads to the community's WeChat group; empty while there is none. */
export async function getCommunityWechatQr(): Promise<{ url: string }> {
  return { url: textOf(recordOf(await apiFetch('/v2/community/wechat-qr')).url) };
}

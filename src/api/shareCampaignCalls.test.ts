/*
 * Holds the highest reward to the base plus the single best tier, with negative or missing amounts
 * counted as zero.
 */
import { maxSocialShareReward } from './shareCampaignCalls';

test.each([
  [{ base_reward: 30, viral_tiers: [{ reward: 20 }, { reward: 80 }, { reward: -5 }] }, 110],
  [{ base_reward: -10, viral_tiers: [{}] }, 0],
  [{ viral_tiers: [{ reward: 40 }] }, 40],
  [undefined, 0],
])('a post in the campaign %j earns %d Echo at most', (campaign, most) => {
  expect(maxSocialShareReward(campaign)).toBe(most);
});

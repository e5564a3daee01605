/*
 * Runs the resume points against the key-value store: first their order under slow writes, then
 * the reading of damaged text.
 */
import { keyValueStore } from '../platform/keyValueStore';
import { clearStreamResume, loadStreamResume, NO_TASK, saveStreamResume } from './turnResumePoint';

const STORED = 'sorbix.adv_stream:s1';
const point = (after_seq: number) => ({ task_id: 't7', after_seq });

test('a slow store never brings an old point back, and writes only the newest', async () => {
  const write = jest.spyOn(keyValueStore, 'setItem');
  const store = write.getMockImplementation()!;
  write.mockImplementation(async (key, value) => {
    await new Promise((resolve) => setTimeout(resolve, 5));
    await store(key, value);
  });
  // The calls are not awaited, so all 50 points land in the map before the delayed write ends. One
  // job takes point 50; the others find the map empty and write nothing. The load waits in the
  // same queue.
  for (let seq = 1; seq <= 50; seq += 1) void saveStreamResume('s1', point(seq));
  expect(await loadStreamResume('s1')).toEqual(point(50));
  expect(write).toHaveBeenCalledTimes(1);

  void saveStreamResume('s1', point(51));
  await clearStreamResume('s1');
  expect(await keyValueStore.getItem(STORED)).toBeNull();
  write.mockRestore();
});

// A bad count costs only the count, a bad task id the whole point.
test.each([
  ['{"task_id":"t7","after_seq":"9"}', point(0)],
  ['{"task_id":7,"after_seq":9}', NO_TASK],
  ['{"task_id', NO_TASK],
])('the stored text %s reads as %j', async (stored, resume) => {
  await keyValueStore.setItem(STORED, stored);
  expect(await loadStreamResume('s1')).toEqual(resume);
});

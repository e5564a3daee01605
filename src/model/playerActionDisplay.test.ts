/*
 * Checks the two directions of recorded player input: machine-form actions become short labels,
 * and what a player typed comes back as a draft, while recognised actions and plain choices do
 * not.
 */
import { customInputDraftForRollback, formatPlayerActionForDisplay } from './playerActionDisplay';

// A currency such as var_7 is left out as a bare variable id. "50%" is no valid percent encoding,
// so decoding throws and the raw text stays. "[购买]" alone has no label, since its pattern needs at
// least one field.
test.each([
  ['[购买] shop_id=s item_id=i price=30 currency=var_7', 'Purchased item · 30'],
  ['[购买] price=12.5 currency=x currency_label=%E9%93%9C%20币', 'Purchased item · 12.5 铜 币'],
  ['[购买] price=2 currency=50%', 'Purchased item · 2 50%'],
  ['[购买] item_id=i', 'Purchased item'],
  ['[购买]', undefined],
  ['[接任务] quest_id=q', 'Accepted quest'],
  ['[任务] quest_id=q', 'Go to quest'],
  ['[任务] q', undefined],
  [' [GOTO]\npin_id=p intent=look', 'Map travel'],
  ['[丢弃] item_id=i quantity=3', 'Discarded item ×3'],
  ['[出售] item_id=i quantity=1', 'Sold item'],
  ['[赠送物品] character_id=c item_id=i quantity=2', 'Gave item ×2'],
  ['[羁绊互动] character_id=c intent=wave%20back', 'Character interaction · wave back'],
  ['[羁绊互动] character_id=c intent=100%', 'Character interaction · 100%'],
  ['[跳时间] days=1', undefined],
  ['I wave', undefined],
  [null, undefined],
])('the action "%s" reads %s', (text, label) => {
  expect(formatPlayerActionForDisplay(text)).toBe(label);
});

// The time skip comes back because no row of ACTIONS matches it, whereas "[前往] pin_id=p" is
// recognised and dropped.
test.each([
  ['a typed action', { input_type: 'Free_Text', user_input: ' I wave ' }, 'I wave'],
  ['a long one, cut', { input_type: 'custom', user_input: 'x'.repeat(2000) }, 'x'.repeat(1500)],
  ['a time skip', { input_type: 'custom', user_input: '[跳时间] days=1' }, '[跳时间] days=1'],
  ['no choice', { input_type: 'choice', user_input: 'Wait' }, ''],
  ['no machine form', { input_type: 'custom', user_input: '[前往] pin_id=p' }, ''],
  ['nothing of an open page', { user_input: null }, ''],
])('choosing again gives back %s', (_what, turn, draft) => {
  expect(customInputDraftForRollback(turn)).toBe(draft);
});

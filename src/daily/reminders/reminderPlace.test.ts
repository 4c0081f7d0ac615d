/*
 * Checks that a tapped notification opens the right screen from its device id alone, with the list
 * of people needed only for anniversaries.
 */
import { expect, test } from 'vitest';
import { placeOfReminder } from './reminderPlace';

/**
 * The second id contains a colon and an "@" itself, so neither may be taken for a separator.
 */
const people = [{ id: 'ann_1' }, { id: 'old:day@1' }];

const on = (date: string) => ({ screen: 'calendar', at: { date, part: 'day' } });
const person = (id: string) => ({ screen: 'annDetail', at: { id } });

// Notifications with such ids wait on phones, so every version of the app has to understand them.
test.each([
  ['evt:evt_1:2025-10-06', on('2025-10-06')],
  ['evt:evt_1:2025-10-06:1440', on('2025-10-06')],
  ['evt:2024-01-01:15:2025-10-06:15', on('2025-10-06')],
  ['festival:2025-10-06', on('2025-10-06')],
  ['brief:2025-10-06', on('2025-10-06')],
  ['todo:todo_1', { screen: 'notes', at: { tab: 'todo' } }],
  ['habit:habit_1:2025-10-06', { screen: 'notes', at: { tab: 'habit' } }],
  ['backup', { screen: 'settings', at: { part: 'backup' } }],
  ['ann_1', person('ann_1')],
  ['ann_1:day10000', person('ann_1')],
  ['old:day@1', person('old:day@1')],
  ['old:day@1:day100', person('old:day@1')],
  ['ann_2', { screen: 'anniversary', at: {} }],
])('the reminder %s leads to %o', (id, place) => {
  // The time fired is a day before the date in the ids, so a day taken from it would fail.
  expect(placeOfReminder(`${id}@2025-10-05T01:00:00.000Z`, people)).toEqual(place);
});

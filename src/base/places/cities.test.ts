/*
 * Checks the list that cities.ts joins from names and coordinates: its size, its unique names and
 * some sample places.
 */
import { expect, test } from 'vitest';
import { cityDb } from './cities';

test('every city has a name of its own and a place', () => {
  expect(cityDb).toHaveLength(401);
  // A Set drops repeats, so two cities of one name would make it smaller than the list.
  expect(new Set(cityDb.map(({ name }) => name)).size).toBe(401);
});

test.each([
  ['抚州', '江西', 116.33, 8],
  ['福州', '福建', 119.31, 8],
  ['台州', '浙江', 121.43, 8],
  ['泰州', '江苏', 119.91, 8],
  ['伊春', '黑龙江', 128.88, 8],
  ['宜春', '江西', 114.4, 8],
  ['七台河', '黑龙江', 131, 8],
  ['加格达奇', '黑龙江', 124.12, 8],
  ['同仁', '青海', 102.02, 8],
  ['新德里', '南亚', 77.21, 5.5],
  ['伦敦', '欧洲', -0.13, 0],
  ['奥克兰', '大洋洲', 174.76, 12],
  ['圣地亚哥', '北美', -117.16, -8],
])('%s lies in %s at %d°', (name, region, lon, utc) => {
  expect(cityDb.find((city) => city.name === name)).toMatchObject({ region, lon, utc });
});

/*
 * Searches the real city list, mostly looking at the first hit, so the cases cover both the scores
 * and the address pattern that is tried last.
 */
import { expect, test } from 'vitest';
import { findCityByName, searchCities } from './citySearch';

const names = (query: string, limit?: number) => searchCities(query, limit).map(({ name }) => name);

test.each([
  ['吉林', '吉林市'],
  ['HK', '香港'],
  ['Hong Kong', '香港'],
  ['new york', '纽约'],
  ['la', '洛杉矶'],
  [' 上海 ', '上海'],
  ['Xuzhou', '徐州'],
  ['wenz', '温州'],
  ['Luliang', '吕梁'],
  ['Xian', '西安'],
  ['北京市', '北京'],
  ['北京朝阳区', '北京'],
  ['山东济南', '济南'],
  ['吉林省长春市南关区', '长春'],
  ['内蒙古自治区呼和浩特市', '呼和浩特'],
  ['台湾省台中市', '台中'],
  ['吉林省延边朝鲜族自治州延吉市', '延吉'],
  ['内蒙古自治区兴安盟乌兰浩特市', '乌兰浩特'],
  ['湘西土家族苗族自治州', '吉首'],
  ['香港特别行政区', '香港'],
  ['华盛顿特区', '华盛顿'],
  ['长沙县', '长沙'],
  ['大理州', '大理'],
])('%j finds %s first', (query, city) => {
  expect(names(query)[0]).toBe(city);
});

// Cities found by their region alone share one score, so their names decide the order.
test('a region finds its cities, wherever their clocks stand', () => {
  const found = names('东南亚');
  expect(found).toHaveLength(7);
  expect(found).toEqual([...found].sort(new Intl.Collator('zh').compare));
  // Nine cities are more than the default limit of 8, so a higher one is passed.
  expect(names('吉林', 20)).toHaveLength(9);
  expect(names('台湾')).toHaveLength(4);
  expect(names('fujian', 20)).toEqual(names('福建', 20));
  expect(names('福建省', 20)).toEqual(names('福建', 20));
});

// "New York" is compared as "newyork", which doesn't start with "york". Blanks leave an empty
// text, with which every name would start, so the search ends early.
test('an alias is found by its beginning only, and nothing is found by nothing', () => {
  expect(names('york')).toEqual([]);
  expect(names('  ')).toEqual([]);
});

test.each(['朝阳区', '兴安县', '吉林农安县', '华盛顿州', '华盛顿州金县', '奥克兰县'])(
  '%s is another place than the city of that name',
  (place) => {
    expect(names(place)).toEqual([]);
  },
);

// 吉林 is a region here, while its city is called 吉林市.
test('a name must be the whole name', () => {
  expect(findCityByName(' 北京 ')).toMatchObject({ lon: 116.41, utc: 8 });
  expect(findCityByName('吉林')).toBeUndefined();
});

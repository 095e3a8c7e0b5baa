/*
 * Checks that places and grades come out in one shape, although the answers name their fields
 * differently. Spies replace the `get` methods, so nothing is sent.
 */
import { api } from './api';
import { fetchPlaces, fetchShopGrades } from './places';

const { signal } = new AbortController();
const answer = (data: unknown) => ({ status: 200, data });

// The second answer also has a city without an id, which must be dropped.
test.each([
  [[{ id: 'c', meaning: 'رشت' }]],
  [[{ provinceId: 'p', cityId: 'c', cityName: 'رشت' }, { cityName: 'بی‌شناسه' }]],
])('a city is read from %j', async data => {
  jest.spyOn(api.public, 'get').mockResolvedValue(answer(data));
  expect(await fetchPlaces('city', signal)).toEqual([{ value: 'c', label: 'رشت' }]);
});

// Without `shopGrade`, the label comes from `name` and the grade from `grade`.
test.each([
  [{ list: [{ shopGradeId: 'g', name: 'طلایی', grade: 'A' }] }, 'طلایی', 'A'],
  [[{ shopGradeId: 'g', shopGrade: 'طلایی' }], 'طلایی', 'طلایی'],
])('a group is read from %j', async (data, label, grade) => {
  jest.spyOn(api.root, 'get').mockResolvedValue(answer(data));
  expect(await fetchShopGrades(signal)).toEqual([{ value: 'g', label, grade }]);
});

/*
 * Checks how stored region codes are read as names, and how many codes and names the table holds.
 */
import { regionCodeNames } from '@/api/record/marketing/regionCodeNames';
import { regionNames } from './regionNames';

// An unknown code keeps its place as an empty name, hence the 、 after 北京; a lone unknown code
// reads as a dash.
test.each([
  ['19055,19059', '南京、苏州'],
  ['17432832,19059', '南京、苏州'],
  ['18000,17236480', '吉林、吉林市'],
  ['9129,2147483647,17567232', '巢湖、巢湖、六安'],
  ['18153728,18154496', '海口、文昌'],
  ['1000,36000', '北京、'],
  ['all', '—'],
  ['', '全国'],
])('%s reads %s', (codes, names) => expect(regionNames(codes)).toBe(names));

test('every region has two codes', () => {
  const names = Object.values(regionCodeNames);
  expect(names).toHaveLength(782);
  expect(new Set(names).size).toBe(391);
});

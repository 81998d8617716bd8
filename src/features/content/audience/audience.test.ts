import { expect, test } from 'vitest';
import { isNamedForOthers } from './cardholderNames';
import { chooseAudience, PersonalizedContentGroupModel } from './contentGroup';
import { CardGroup } from './customerGroups';

test.each([
  ['Hero noncardholder', CardGroup.NONE],
  ['Hero Cardholder', CardGroup.CARDHOLDER],
  ['hero-PremierCardholder', CardGroup.PREMIER],
])('shows "%s" only to one group', (name, reader) => {
  for (const group of Object.values(CardGroup)) {
    expect(isNamedForOthers(name, [group])).toBe(group !== reader);
  }
});

const audience = (matchAnyTag: boolean, ...tags: string[]) => ({
  tags: { matchAnyTag, values: tags.map((tag) => ({ tag })) },
});
const groups = [
  audience(false, 'visaCardholder', 'employee'),
  audience(true, 'team', 'visaCardholder'),
];

test.each([
  ['all tags', ['visaCardholder', 'employee'], 0],
  ['any of the tags', ['visaCardholder'], 1],
  ['no tags', ['visaNonCardholder'], 2],
])('chooses the first audience that matches by %s', (_, customerGroups, chosen) => {
  const all = PersonalizedContentGroupModel({ groups: [...groups, {}] });
  expect(chooseAudience(all, customerGroups)?.groups).toEqual([all.groups[chosen]]);
});

test('chooses nothing if no audience matches', () => {
  expect(chooseAudience(PersonalizedContentGroupModel({ groups }), [])).toBeUndefined();
});

import { expect, test } from 'vitest';
import { isNamedForOthers } from './cardholderNames';
import { chooseAudience, PersonalizedContentGroupModel } from './contentGroup';
import { CardGroup } from './customerGroups';

test.each([
  ['Hero noncardholder', CardGroup.NONE],
  ['Hero Cardholder', CardGroup.CARDHOLDER],
  ['hero-PremierCardholder', CardGroup.PREMIER],
])('"%s" is for one kind of card holder alone', (name, reader) => {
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
  ['any tag', ['visaCardholder'], 1],
  ['no tag at all', ['visaNonCardholder'], 2],
])('the first audience that fits is chosen, by %s', (_, customerGroups, chosen) => {
  const all = PersonalizedContentGroupModel({ groups: [...groups, {}] });
  expect(chooseAudience(all, customerGroups)?.groups).toEqual([all.groups[chosen]]);
});

test('who fits no audience gets nothing', () => {
  expect(chooseAudience(PersonalizedContentGroupModel({ groups }), [])).toBeUndefined();
});

/*
 * Checks how content is matched to shoppers: by the card group in a module's name, by the groups
 * derived from sign-in and account, and by the tags of an audience. The name and tag tests call
 * plain functions with hand-made groups, while the group test goes through a store.
 */
import { expect, test } from 'vitest';
import { AccountModel } from '@/api/account/models';
import { getAccountInfo } from '@/api/account/operations';
import { updateAuth } from '@/api/auth/actions';
import { testApp } from '@/testing/app';
import { isNamedForOthers } from './cardholderNames';
import { chooseAudience, PersonalizedContentGroupModel } from './contentGroup';
import { CardGroup, selectAllCustomerGroups } from './customerGroups';

test.each([
  ['Hero noncardholder', CardGroup.NONE],
  ['Hero Cardholder', CardGroup.CARDHOLDER],
  ['hero-PremierCardholder', CardGroup.PREMIER],
])('shows "%s" only to one group', (name, reader) => {
  // The name with noncardholder also contains cardholder, so trying every group shows that the
  // shorter match is ignored.
  for (const group of Object.values(CardGroup)) {
    expect(isNamedForOthers(name, [group])).toBe(group !== reader);
  }
});

// Null means that the groups aren't known yet, which differs from a loaded account without the
// card.
test.each([
  ['a guest', 'Guest', undefined, [CardGroup.NONE]],
  ['a customer whose account hasn’t loaded', 'Customer', undefined, null],
  ['a customer without the card', 'Customer', {}, [CardGroup.NONE]],
  ['a card holder', 'Customer', { hasQuorvelVisa: true }, [CardGroup.CARDHOLDER]],
])('determines the group of %s', (_, userType, account, groups) => {
  const { store } = testApp();
  store.dispatch(updateAuth({ accessToken: 'token', userType }));
  if (account) {
    store.dispatch(getAccountInfo.fulfilled(AccountModel(account), '', undefined, {}));
  }
  expect(selectAllCustomerGroups(store.getState())).toEqual(groups);
});

const audience = (matchAnyTag: boolean, ...tags: string[]) => ({
  tags: { matchAnyTag, values: tags.map((tag) => ({ tag })) },
});
/**
 * A shopper with only visaCardholder fails the first audience, which needs both tags, but passes
 * the second.
 */
const groups = [
  audience(false, 'visaCardholder', 'employee'),
  audience(true, 'team', 'visaCardholder'),
];

test.each([
  ['all tags', ['visaCardholder', 'employee'], 0],
  ['any of the tags', ['visaCardholder'], 1],
  ['no tags', ['visaNonCardholder'], 2],
])('chooses the first audience that matches by %s', (_, customerGroups, chosen) => {
  // The empty audience has no tags and so accepts everyone. It comes last, or it would win over
  // the two before it.
  const all = PersonalizedContentGroupModel({ groups: [...groups, {}] });
  expect(chooseAudience(all, customerGroups)?.groups).toEqual([all.groups[chosen]]);
});

// An empty list of customer groups satisfies neither audience, as both name tags.
test('chooses nothing if no audience matches', () => {
  expect(chooseAudience(PersonalizedContentGroupModel({ groups }), [])).toBeUndefined();
});

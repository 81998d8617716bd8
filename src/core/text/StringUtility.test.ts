import { expect, test } from 'vitest';
import { PropertyNormalizerUtility } from './normalize';
import { parseAttributeGroupName, StringUtility } from './StringUtility';

test.each([
  ['order_sub_total', 'orderSubTotal'],
  ['OrderSubTotal', 'orderSubTotal'],
  ['ORDER_TOTAL', 'orderTotal'],
  ['storeID', 'storeId'],
  ['address_2', 'address2'],
  ['user2fa', 'user2Fa'],
  ['HTTPStatus', 'httpstatus'],
  ['_meta', 'meta'],
  ['Mon-Fri', 'monFri'],
  ['', ''],
])('toCamelCase turns %j into %j', (name, expected) => {
  expect(StringUtility.toCamelCase(name)).toBe(expected);
});

test('normalize converts property names at every depth to camelCase and leaves values unchanged', () => {
  const answer = {
    Order_Total: 'ORDER_TOTAL',
    lines: [{ SKU_ID: null, tags: ['A_B'] }, 7],
    is_open: false,
  };
  expect(PropertyNormalizerUtility.normalize(answer)).toEqual({
    orderTotal: 'ORDER_TOTAL',
    lines: [{ skuId: null, tags: ['A_B'] }, 7],
    isOpen: false,
  });
  expect(PropertyNormalizerUtility.normalize(null)).toEqual({});
  expect(answer.lines).toHaveLength(2);
});

const { formatPhoneNumber, getYouTubeId, maskString, emailDomainValidityCheck } = StringUtility;

test.each([
  [formatPhoneNumber('1-800-555-0100'), '(800) 555-0100'],
  [formatPhoneNumber('800555010'), '800555010'],
  [formatPhoneNumber('28005550100'), '28005550100'],
  [StringUtility.formatDateOfBirth('01.02.1990'), '01/02/1990'],
  [StringUtility.integerToString(1234567), '1,234,567'],
  [StringUtility.integerToString(0), '0'],
  [StringUtility.integerToString(), ''],
  [StringUtility.hashCode('abc'), 96354],
  [StringUtility.pluralizer('item', 'items', 0), 'items'],
  [StringUtility.pluralizer('item', 'items', 1), 'item'],
  [maskString('4111111111111234', 4), '****1234'],
  [maskString(undefined, 4), '****'],
  [maskString('1234', 0), '****'],
  [StringUtility.toSentenceJoin(['a', 'b', 'c']), 'a, b, and c'],
  [StringUtility.toSentenceJoin(['a', 'b']), 'a and b'],
  [StringUtility.commaJoin(['a', 'b', 'c']), 'a, b & c'],
  [StringUtility.commaJoin(['a']), 'a'],
  [parseAttributeGroupName('apparelSize'), 'Size'],
  [parseAttributeGroupName('shoeWidth'), 'shoe Width'],
  [parseAttributeGroupName('Gift Card Image'), 'Gift Card Image'],
  [getYouTubeId('https://youtu.be/a-B_9?t=3'), 'a-B_9'],
  [getYouTubeId('https://www.youtube.com/watch?v=abc&x=1'), 'abc'],
  [getYouTubeId('https://www.youtube.com/embed/abc'), 'abc'],
  [getYouTubeId('youtube'), 'youtube'],
  [getYouTubeId('https://video.example/v/abc'), undefined],
])('a text helper returns %j', (found, expected) => {
  expect(found).toBe(expected);
});

test('decodes what it encoded as Base64, and returns an empty string for unsupported text', () => {
  const { base64Encode, base64Decode } = StringUtility;
  expect(base64Decode(base64Encode('jo@x.com:pässword'))).toBe('jo@x.com:pässword');
  expect(base64Encode('€')).toBe('');
  expect(base64Decode('%%%')).toBe('');
});

test.each([
  ['jo@@shop.comm', { isInvalid: true, baseString: 'jo@shop.com' }],
  ['jo.con@shop.com', { isInvalid: false, baseString: 'jo.con@shop.com' }],
])('checks %s for common typing mistakes', (email, expected) => {
  expect(emailDomainValidityCheck(email)).toEqual(expected);
});

/*
 * Defines the option lists for the app's select fields and the small functions that build them. An
 * option pairs the name that is shown with the value that is stored; some lists add an icon, a
 * color or an image. The lists are built once, when the module loads, and shared by all importers,
 * so treat them as read-only.
 */
import { ImageAssets } from '@/core/images/bundled';
import { Icons } from '@/ui/icons/Icons';
import { Colors } from '@/ui/theme/colors';
import { states } from './states';

/**
 * The least that `InputSelect` needs. Options with more properties, such as `icon` or `img`, still
 * fit this type.
 */
export interface SelectOption {
  name: string;
  /**
   * Compared with `===` in `InputSelect`, so the form must hold the same type: 2 and "2" are
   * different values.
   */
  value: string | number;
}

/**
 * Each text is both the name and the value of its topic, so rewording one also changes what gets
 * stored and compared.
 */
export const ContactUsTopicsEnum = {
  ORDER_STATUS_TRACKING: 'Order Status/Tracking',
  UPDATE_MY_ORDER: 'Update My Order',
  PRICE_MATCH: 'Price Match',
  RETURNS_AND_EXCHANGES: 'Returns and Exchanges',
  GIFT_CARD: 'Gift Card',
  STORE_INQUIRY: 'Store Inquiry',
  PRODUCT_INQUIRY: 'Product Inquiry',
  DONATIONS_AND_SPONSORSHIP: 'Donations and Sponsorship',
  COMPLIMENT: 'Compliment',
  CONCERN: 'Concern',
  QUORVEL_VISA: 'QUORVEL VISA',
};

/**
 * The name is text for display, while the value stays a number: 7 gives { name: '7', value: 7 }.
 */
export const getNumberOption = (number: number) => ({ name: String(number), value: number });

/**
 * Counts from 1, hence the `index + 1`: 3 gives the options 1, 2 and 3, and 0 gives an empty list.
 * `last` itself is included.
 */
export const numbersUpTo = (last: number) =>
  Array.from({ length: last }, (_, index) => getNumberOption(index + 1));

/** Options whose values are the same as their names. */
const texts = (...names: string[]) => names.map((name) => ({ name, value: name }));

/**
 * The type of `icon` is taken from `Icons.Box`, so a topic's icon must accept the same props. Size
 * and color have defaults; among the topics below, only `COMPLIMENT` sets its own.
 */
const topic = (
  name: string,
  icon: (typeof Icons)['Box'],
  iconSize = 24,
  iconColor = Colors.GRAY_700,
) => ({ name, value: name, icon, iconSize, iconColor });

/**
 * `img` is a hex color here, while in `vehicleTypes` it is a bundled image, so code that draws
 * these options must know which list it has.
 */
const color = (name: string, img: string) => ({ name, value: name, img });

/**
 * Where names and values differ, as in `returnReasons` and `gender`, the name can be reworded
 * without touching stored values. `days` goes up to 31 whatever the month, so a date put together
 * from `days` and `months` can be one that doesn't exist, such as February 30.
 */
export const SelectOptions = {
  contactUsTopics: [
    topic(ContactUsTopicsEnum.ORDER_STATUS_TRACKING, Icons.Directions),
    topic(ContactUsTopicsEnum.UPDATE_MY_ORDER, Icons.Checkout),
    topic(ContactUsTopicsEnum.PRICE_MATCH, Icons.Dollar),
    topic(ContactUsTopicsEnum.RETURNS_AND_EXCHANGES, Icons.Recycle),
    topic(ContactUsTopicsEnum.GIFT_CARD, Icons.GiftAlt),
    topic(ContactUsTopicsEnum.STORE_INQUIRY, Icons.ShoppingBag),
    topic(ContactUsTopicsEnum.PRODUCT_INQUIRY, Icons.SearchAlt),
    topic(ContactUsTopicsEnum.DONATIONS_AND_SPONSORSHIP, Icons.Award),
    topic(ContactUsTopicsEnum.COMPLIMENT, Icons.ThumbsUpEmphasized, 30, Colors.BLACK),
    topic(ContactUsTopicsEnum.CONCERN, Icons.HelpCircle),
    topic(ContactUsTopicsEnum.QUORVEL_VISA, Icons.CreditCard),
  ],
  complimentReasons: texts('Physical Store', 'quorvel.com'),
  giftCardSupportReasons: texts('Balance Inquiry', 'Other Question'),
  orderStatusReasons: texts(
    'Store Pickup',
    'Cancel Order',
    'Out of Stock',
    'Missing Item',
    'Shows Delivered, Not Received',
  ),
  productInquiryReasons: texts('OOS Email Notification Request', 'Product Question'),
  storeInquiryReasons: texts('Store/Event Question', 'Store Inventory'),
  returnsExchangesReasons: texts('Online Order', 'In Store Purchase'),
  updateMyOrderReasons: texts('Change My Order', 'Cancel My Order'),
  returnReasons: [
    { name: 'Too Small', value: 'too_small' },
    { name: 'Too Large', value: 'too_large' },
    { name: "Didn't like or Not as Expected", value: 'not_as_expected' },
    { name: 'Received Incorrect item', value: 'incorrect_item' },
    { name: 'Arrived Damaged or Defective', value: 'damaged_or_defective' },
    { name: 'Other', value: 'other' },
  ],
  gender: [
    { name: 'Female', value: 2 },
    { name: 'Male', value: 1 },
  ],
  days: numbersUpTo(31),
  months: numbersUpTo(12),
  states,
  vehicleColors: [
    color('Black', '#1d1d1d'),
    color('White', '#ffffff'),
    color('Gray', '#566161'),
    color('Silver', '#c0c0c0'),
    color('Blue', '#0000cd'),
    color('Red', '#ff0000'),
    color('Brown', '#d2691e'),
    color('Gold', '#daa520'),
    color('Green', '#008000'),
    color('Tan', '#d2b48c'),
    color('Orange', '#ffa500'),
    color('Yellow', '#ffff00'),
  ],
  vehicleTypes: [
    { name: 'SUV', value: 'SUV', img: ImageAssets.suv },
    { name: 'Truck', value: 'Truck', img: ImageAssets.truck },
    { name: 'Van', value: 'Van', img: ImageAssets.van },
    { name: 'Sedan', value: 'Sedan', img: ImageAssets.sedan },
    { name: 'Wagon', value: 'Wagon', img: ImageAssets.wagon },
    { name: 'Motorcycle', value: 'Motorcycle', img: ImageAssets.motorcycle },
  ],
};

/*
 * Gathers the app's icons in one object and lets callers pick some of them by a string. `Icons`
 * mixes Lucide icons, which pass through `outlined`, with drawings and marks of the app's own, and
 * components use its entries directly as JSX. `named` maps a smaller set of strings to functions
 * that render an entry of `Icons`, and `selectIcon` looks a string up there. An icon added to
 * `Icons` can therefore be used in JSX at once, but `selectIcon` finds it only after it has been
 * added to `named` too. Each Lucide icon is imported from its own path, so that the bundle needn't
 * take in the whole set.
 */
import ArrowRight from 'lucide-react-native/icons/arrow-right';
import Ban from 'lucide-react-native/icons/ban';
import Box from 'lucide-react-native/icons/box';
import Calendar from 'lucide-react-native/icons/calendar';
import Camera from 'lucide-react-native/icons/camera';
import ChevronsUp from 'lucide-react-native/icons/chevrons-up';
import CircleAlert from 'lucide-react-native/icons/circle-alert';
import CircleArrowRight from 'lucide-react-native/icons/circle-arrow-right';
import CircleCheckBig from 'lucide-react-native/icons/circle-check-big';
import CircleMinus from 'lucide-react-native/icons/circle-minus';
import CirclePlay from 'lucide-react-native/icons/circle-play';
import CirclePlus from 'lucide-react-native/icons/circle-plus';
import CircleQuestionMark from 'lucide-react-native/icons/circle-question-mark';
import CircleX from 'lucide-react-native/icons/circle-x';
import Clipboard from 'lucide-react-native/icons/clipboard';
import Clock from 'lucide-react-native/icons/clock';
import Compass from 'lucide-react-native/icons/compass';
import CreditCard from 'lucide-react-native/icons/credit-card';
import DollarSign from 'lucide-react-native/icons/dollar-sign';
import Download from 'lucide-react-native/icons/download';
import ExternalLink from 'lucide-react-native/icons/external-link';
import Eye from 'lucide-react-native/icons/eye';
import EyeOff from 'lucide-react-native/icons/eye-off';
import Funnel from 'lucide-react-native/icons/funnel';
import Globe from 'lucide-react-native/icons/globe';
import House from 'lucide-react-native/icons/house';
import Image from 'lucide-react-native/icons/image';
import Info from 'lucide-react-native/icons/info';
import LayoutGrid from 'lucide-react-native/icons/layout-grid';
import List from 'lucide-react-native/icons/list';
import Mail from 'lucide-react-native/icons/mail';
import MapPin from 'lucide-react-native/icons/map-pin';
import Maximize from 'lucide-react-native/icons/maximize';
import Menu from 'lucide-react-native/icons/menu';
import MessageCircle from 'lucide-react-native/icons/message-circle';
import Minus from 'lucide-react-native/icons/minus';
import Navigation from 'lucide-react-native/icons/navigation';
import OctagonAlert from 'lucide-react-native/icons/octagon-alert';
import Phone from 'lucide-react-native/icons/phone';
import RefreshCw from 'lucide-react-native/icons/refresh-cw';
import Repeat from 'lucide-react-native/icons/repeat';
import RotateCw from 'lucide-react-native/icons/rotate-cw';
import Search from 'lucide-react-native/icons/search';
import Settings from 'lucide-react-native/icons/settings';
import Share2 from 'lucide-react-native/icons/share-2';
import ShoppingBag from 'lucide-react-native/icons/shopping-bag';
import ShoppingCart from 'lucide-react-native/icons/shopping-cart';
import SquarePen from 'lucide-react-native/icons/square-pen';
import ThumbsDown from 'lucide-react-native/icons/thumbs-down';
import ThumbsUp from 'lucide-react-native/icons/thumbs-up';
import Trash from 'lucide-react-native/icons/trash';
import TriangleAlert from 'lucide-react-native/icons/triangle-alert';
import Truck from 'lucide-react-native/icons/truck';
import User from 'lucide-react-native/icons/user';
import UserPlus from 'lucide-react-native/icons/user-plus';
import Users from 'lucide-react-native/icons/users';
import Wrench from 'lucide-react-native/icons/wrench';
import X from 'lucide-react-native/icons/x';
import type { ReactElement } from 'react';
import { own } from '@/core/records/own';
import { Colors } from '@/ui/theme/colors';
import { Chevron, CornerArrow, Merge } from './drawings/arrows';
import { BarCode, BarCodeScan, BarCodeScanLarge } from './drawings/barcodes';
import { CreditCardCheck, Gift, GiftAlt, GiftBox, IdCard } from './drawings/cards';
import { FaceId, ManWithQuestion, TouchId } from './drawings/people';
import { Airplane, Checkout, Directions, SearchAlt, Size } from './drawings/shopping';
import {
  AlertTriangleProp65,
  Award,
  BarChart,
  Dots,
  Drag,
  Itar,
  Loader,
  Pause,
  ThumbsUpEmphasized,
  UpVote,
  VideoPlay,
  YouTube,
} from './drawings/signs';
import { Check, Flag, Gear, Heart, Lock, Plus, Star, Unlock } from './drawings/states';
import { IconWrapper } from './IconWrapper';
import { AppleLogo } from './marks/AppleLogo';
import { ApplePay } from './marks/ApplePay';
import { CreditCards } from './marks/CreditCards';
import { GoogleLogo } from './marks/GoogleLogo';
import { GooglePay } from './marks/GooglePay';
import { PayPal } from './marks/PayPal';
import { QuorvelBag } from './marks/QuorvelBag';
import { RewardsCard } from './marks/RewardsCard';
import { outlined } from './outline';

/**
 * The calls of `outlined` run once, when the module loads, so a key stands for the same component
 * in every render. React would mount an icon anew if its component changed between renders. A few
 * calls pass a color or a size of their own as well, such as 20 for `Trash` and 30 for `Recycle`.
 * Two keys can share one drawing: `AlertCircle` and `CircleInfo` both use `CircleAlert`, and
 * `Chat` and `MessageCircle` both use `MessageCircle`. `Wrapper` is the empty frame for a drawing
 * passed as its children, not an icon itself. The object has no type annotation, so TypeScript
 * knows its exact keys and rejects a misspelled one.
 */
export const Icons = {
  Airplane,
  AlertCircle: outlined(CircleAlert),
  AlertOctagon: outlined(OctagonAlert),
  AlertTriangle: outlined(TriangleAlert),
  AlertTriangleProp65,
  AppleLogo,
  ApplePay,
  ArrowRight: outlined(ArrowRight),
  ArrowRightCircle: outlined(CircleArrowRight),
  Award,
  BarChart,
  BarCode,
  BarCodeScan,
  BarCodeScanLarge,
  Box: outlined(Box),
  Calendar: outlined(Calendar),
  Camera: outlined(Camera),
  Chat: outlined(MessageCircle),
  Check,
  Checkout,
  Chevron,
  Chevrons: outlined(ChevronsUp),
  CircleCheck: outlined(CircleCheckBig),
  CircleClose: outlined(CircleX),
  CircleInfo: outlined(CircleAlert),
  CircleMinus: outlined(CircleMinus),
  CirclePlus: outlined(CirclePlus),
  Clipboard: outlined(Clipboard),
  Clock: outlined(Clock),
  Close: outlined(X),
  Compass: outlined(Compass),
  CornerArrow,
  CreditCard: outlined(CreditCard),
  CreditCardCheck,
  CreditCards,
  Directions,
  Dollar: outlined(DollarSign),
  Dots,
  Download: outlined(Download),
  Drag,
  Edit: outlined(SquarePen),
  ExternalLink: outlined(ExternalLink),
  Eye: outlined(Eye),
  EyeOff: outlined(EyeOff),
  FaceId,
  Filter: outlined(Funnel),
  Flag,
  Gear,
  Gift,
  GiftAlt,
  GiftBox,
  Globe: outlined(Globe),
  GoogleLogo,
  GooglePay,
  Grid: outlined(LayoutGrid),
  Heart,
  HelpCircle: outlined(CircleQuestionMark),
  Home: outlined(House),
  IdCard,
  Image: outlined(Image),
  Info: outlined(Info),
  Itar,
  List: outlined(List),
  Loader,
  Lock,
  Mail: outlined(Mail, { color: Colors.GRAY_700 }),
  ManWithQuestion,
  MapPin: outlined(MapPin),
  Maximize: outlined(Maximize),
  Menu: outlined(Menu),
  Merge,
  MessageCircle: outlined(MessageCircle),
  Minus: outlined(Minus),
  Navigation: outlined(Navigation),
  Pause,
  PayPal,
  Phone: outlined(Phone),
  PlayCircle: outlined(CirclePlay),
  Plus,
  QuorvelBag,
  Recycle: outlined(RefreshCw, { size: 30 }),
  Repeat: outlined(Repeat),
  RewardsCard,
  RotateCW: outlined(RotateCw),
  Search: outlined(Search, { color: Colors.GRAY_700 }),
  SearchAlt,
  Settings: outlined(Settings, { color: Colors.GRAY_700 }),
  Share: outlined(Share2),
  ShoppingBag: outlined(ShoppingBag),
  ShoppingCart: outlined(ShoppingCart),
  Size,
  Slash: outlined(Ban),
  Star,
  ThumbsDown: outlined(ThumbsDown),
  ThumbsUp: outlined(ThumbsUp),
  ThumbsUpEmphasized,
  Tool: outlined(Wrench),
  TouchId,
  Trash: outlined(Trash, { size: 20 }),
  Truck: outlined(Truck),
  Unlock,
  UpVote,
  User: outlined(User),
  UserPlus: outlined(UserPlus),
  Users: outlined(Users),
  VideoPlay,
  Wrapper: IconWrapper,
  YouTube,
};

/**
 * The values are functions rather than elements, because the color is known only when an icon is
 * selected. The keys are matched exactly, including case: "creditCard" is found, "CreditCard" is
 * not. They are separate from the keys of `Icons` and sometimes differ from them, as "checkCircle"
 * does from `CircleCheck`, so renaming one doesn't rename the other. As the type allows any string
 * as a key, TypeScript doesn't notice a misspelled name here. It would only show as a box on the
 * screen.
 */
const named: Record<string, (color?: string) => ReactElement> = {
  userPlus: (color) => <Icons.UserPlus color={color} />,
  dollar: (color) => <Icons.Dollar color={color} />,
  idCard: (color) => <Icons.IdCard color={color} />,
  creditCard: (color) => <Icons.CreditCard color={color} />,
  tool: (color) => <Icons.Tool color={color} />,
  truck: (color) => <Icons.Truck color={color} />,
  // Shows the same drawing as `Icons.AlertCircle`. `Icons.Info` is a different one and has no name
  // here.
  infoCircle: (color) => <Icons.CircleInfo color={color} />,
  checkCircle: (color) => <Icons.CircleCheck color={color} />,
  // Looks the same as the fallback of `selectIcon`, so a box on the screen can also mean that a
  // name is unknown.
  box: (color) => <Icons.Box color={color} />,
  lock: (color) => <Icons.Lock color={color} />,
  repeat: (color) => <Icons.Repeat color={color} />,
  user: (color) => <Icons.User color={color} />,
  users: (color) => <Icons.Users color={color} />,
  itar: (color) => <Icons.Itar color={color} />,
  size: (color) => <Icons.Size color={color} />,
  alertTriangle: (color) => <Icons.AlertTriangle color={color} />,
  // The only entry that takes no color: one passed to `selectIcon` has no effect on this icon.
  alertTriangleProp65: () => <Icons.AlertTriangleProp65 />,
  check: (color) => <Icons.Check color={color} />,
  // Sets its own size, as "quorvelBag" does. `selectIcon` has no parameter for the size, so a
  // caller can't change it.
  arrowRight: (color) => <Icons.ArrowRight color={color} size={36} />,
  phone: (color) => <Icons.Phone color={color} />,
  heart: (color) => <Icons.Heart color={color} />,
  // The direction is fixed, so a chevron selected by name can only point to the right.
  chevron: (color) => <Icons.Chevron color={color} direction="right" />,
  plus: (color) => <Icons.Plus color={color} />,
  quorvelBag: (color) => <Icons.QuorvelBag color={color} size={44} />,
  helpCircle: (color) => <Icons.HelpCircle color={color} />,
  giftBox: (color) => <Icons.GiftBox color={color} />,
};

/** The icon with this name: a box for an unknown name, and nothing for null. */
export function selectIcon(name?: string | null, color?: string) {
  // Tests for null alone. An undefined name, which is what leaving out the argument gives, goes on
  // to the lookup.
  if (name === null) return null;
  // With "truck" and "red", the lookup gives the function for the truck, which is then called with
  // "red". With a name that isn't in `named`, the `?.` skips the call and the `??` supplies the
  // box in the same color. The functions return an element, never null or undefined, so the box
  // can't replace an icon that was found.
  return own(named, name)?.(color) ?? <Icons.Box color={color} />;
}

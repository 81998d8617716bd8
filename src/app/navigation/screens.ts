/**
 * The features' screens. Whatever is reached through this file costs the start nothing: a phone
 * reads it when a screen is first opened, and a browser fetches it after the first screen.
 */
export { CartScreen } from '@/features/cart/screen/CartScreen';
export { CheckoutBillingAddressFormScreen } from '@/features/checkout/addresses/CheckoutBillingAddressFormScreen';
export { CheckoutShippingAddressFormScreen } from '@/features/checkout/addresses/CheckoutShippingAddressFormScreen';
export { OrderConfirmationScreen } from '@/features/checkout/confirmation/OrderConfirmationScreen';
export { CheckoutEmailAddressScreen } from '@/features/checkout/customer/CheckoutEmailAddressScreen';
export { SkepsFinancingScreen } from '@/features/checkout/financing/SkepsFinancingScreen';
export { CheckoutScanBarcodeScreen } from '@/features/checkout/gift-cards/CheckoutScanBarcodeScreen';
export { CheckoutScanSuccessScreen } from '@/features/checkout/gift-cards/CheckoutScanSuccessScreen';
export { GiftCardScreen } from '@/features/checkout/gift-cards/GiftCardScreen';
export { GiftMessageScreen } from '@/features/checkout/gift-message/GiftMessageScreen';
export { CheckoutScreen } from '@/features/checkout/page/CheckoutScreen';
export { CheckoutPaymentInfoScreen } from '@/features/checkout/payment-info/CheckoutPaymentInfoScreen';
export { CampaignScreen } from '@/features/content/campaign/CampaignScreen';
export { ButtonsScreen } from '@/features/developer/ButtonsScreen';
export { CarouselViewScreen } from '@/features/developer/CarouselViewScreen';
export { DeveloperScreen } from '@/features/developer/DeveloperScreen';
export { FormInputsScreen } from '@/features/developer/FormInputsScreen';
export { HapticsScreen } from '@/features/developer/HapticsScreen';
export { ImagePickerScreen } from '@/features/developer/ImagePickerScreen';
export { ProductDetailsScreen } from '@/features/product-page/details/ProductDetailsScreen';
export { CarouselScreen } from '@/features/product-page/gallery/CarouselScreen';
export { ForeverChemicalWarningScreen } from '@/features/product-page/notices/ForeverChemicalWarningScreen';
export { NoticeScreen } from '@/features/product-page/notices/NoticeScreen';
export { ProductScreen } from '@/features/product-page/page/ProductScreen';
export { SizeChartStack } from '@/features/product-page/size-chart/SizeChartStack';
export { VideoStack } from '@/features/product-page/video/VideoStack';
export { CreateSavedListStackStack } from '@/features/saved-lists/naming/CreateSavedListStackStack';
export { CustomDrawerContent } from '@/features/search/drawer/CustomDrawerContent';
export { ProductListDrawerNavigator } from '@/features/search/list/ProductListDrawerNavigator';
export { ProductBarcodeScanStack } from '@/features/search/scan/ProductBarcodeScanStack';
export { SearchScreen } from '@/features/search/screen/SearchScreen';
export { OnboardingFindAStoreScreen } from '@/features/sign-in/onboarding/OnboardingFindAStoreScreen';
export { FindAStoreStack } from '@/features/stores/find/FindAStoreStack';
export { MapScreen } from '@/features/stores/map/MapScreen';

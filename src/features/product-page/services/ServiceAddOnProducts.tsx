interface ServiceAddOnProductsProps {
  onInfoPress: (serviceKey: string) => void;
}

export const ServiceAddOnProducts = (_: ServiceAddOnProductsProps) => null;

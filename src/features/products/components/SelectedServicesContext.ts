import { createContext } from 'react';

interface SelectedServices {
  /** SKUs of the services that the shopper adds with the product. */
  selectedServices: string[];
  setSelectedServices: (skus: string[]) => void;
}

export const SelectedServicesContext = createContext<SelectedServices>({
  selectedServices: [],
  setSelectedServices: () => {},
});

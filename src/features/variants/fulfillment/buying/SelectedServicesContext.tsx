/*
 * Shares the services picked for a product between the components below one provider. The list
 * starts empty and lasts as long as the provider stays mounted.
 */
import { createContext, type ReactNode, use, useState } from 'react';

interface SelectedServices {
  /** The SKUs of the services to add together with the product. */
  selectedServices: string[];
  /**
   * Replaces the whole list, so pass the earlier SKUs along to add one.
   */
  setSelectedServices: (skus: string[]) => void;
}

/**
 * Used without a provider: nothing is selected, and setting has no effect.
 */
const SelectedServicesContext = createContext<SelectedServices>({
  selectedServices: [],
  setSelectedServices: () => {},
});

export function SelectedServicesContextProvider({ children }: { children: ReactNode }) {
  const [selectedServices, setSelectedServices] = useState<string[]>([]);
  return (
    <SelectedServicesContext value={{ selectedServices, setSelectedServices }}>
      {children}
    </SelectedServicesContext>
  );
}

export const useSelectedServices = () => use(SelectedServicesContext);

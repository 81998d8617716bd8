/*
 * Keeps the connection settings for consumer financing and the shopper's number in React state and
 * shares them through a context. The settings start with the values from EnvironmentConfig, and
 * components below the provider can replace them with the setters.
 */
import { createContext, type ReactNode, useState } from 'react';
import { EnvironmentConfig } from '@/core/config/environment';

const { SKEPS_BASEURL, SKEPS_STORE_ID, SKEPS_MERCHANT_ID } = EnvironmentConfig;

function useFinancing() {
  const [baseUrl, setBaseUrl] = useState(SKEPS_BASEURL);
  const [storeId, setStoreId] = useState(SKEPS_STORE_ID);
  const [merchantId, setMerchantId] = useState(SKEPS_MERCHANT_ID);
  /** The shopper's number at the financing service. */
  const [cin, setCin] = useState<string>();
  const [reloadCIN, setReloadCIN] = useState(true);
  return {
    baseUrl,
    setBaseUrl,
    storeId,
    setStoreId,
    merchantId,
    setMerchantId,
    cin,
    setCin,
    reloadCIN,
    setReloadCIN,
  };
}

/**
 * Null is what a component gets outside the provider, so consumers have to handle it.
 */
export const SkepsFinancingContext = createContext<ReturnType<typeof useFinancing> | null>(null);

/** What consumer financing keeps while the app runs. */
export function SkepsFinancingProvider({ children }: { children: ReactNode }) {
  // The state lives in this component, so unmounting the provider discards it.
  return (
    <SkepsFinancingContext.Provider value={useFinancing()}>
      {children}
    </SkepsFinancingContext.Provider>
  );
}

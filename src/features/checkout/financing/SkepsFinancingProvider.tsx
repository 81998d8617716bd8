import { createContext, type ReactNode, useState } from 'react';
import { EnvironmentConfig } from '@/core/config/environment';
import { useAppSelector } from '@/core/store/hooks';

const { SKEPS_BASEURL, SKEPS_STORE_ID, SKEPS_MERCHANT_ID } = EnvironmentConfig;

interface Financing {
  baseUrl: string;
  merchantId: string;
  storeId: string;
  /** The shopper's customer number at the financing service. */
  cin?: string;
  setCIN: (cin: string) => void;
  /** Whether the banner should reload its offers. */
  reloadCIN: boolean;
  setReloadCIN: (reloads: boolean) => void;
}

const MERCHANT = {
  baseUrl: SKEPS_BASEURL,
  merchantId: SKEPS_MERCHANT_ID,
  storeId: SKEPS_STORE_ID,
};

export const SkepsFinancingContext = createContext<Financing>({
  ...MERCHANT,
  setCIN: () => {},
  reloadCIN: true,
  setReloadCIN: () => {},
});

/** Provides the state of consumer financing. `cin` is cleared when the shopper changes. */
export function SkepsFinancingProvider({ children }: { children: ReactNode }) {
  const shopper = useAppSelector(({ auth }) => auth.replacedShoppers);
  const [number, setNumber] = useState<{ cin: string; shopper: number }>();
  const cin = number?.shopper === shopper ? number.cin : undefined;
  const setCIN = (next: string) => setNumber({ cin: next, shopper });
  const [reloadCIN, setReloadCIN] = useState(true);
  return (
    <SkepsFinancingContext value={{ ...MERCHANT, cin, setCIN, reloadCIN, setReloadCIN }}>
      {children}
    </SkepsFinancingContext>
  );
}

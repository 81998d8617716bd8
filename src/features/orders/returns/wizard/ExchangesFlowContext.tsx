/*
 * Shares one Flow value and its setter with the steps of the return, so that a step moves on by
 * passing a new Flow to setFlow.
 */
import { createContext, type ReactNode, use, useState } from 'react';
import type { ReturnItem } from '../models';
import { type Flow, startFlow } from './flow';

interface ExchangesFlow {
  orderNumber: string;
  flow: Flow;
  setFlow: (flow: Flow) => void;
}

/**
 * The null default lets useExchangesFlow detect that no provider is above it.
 */
const ExchangesFlowContext = createContext<ExchangesFlow | null>(null);

interface ExchangesFlowContextProviderProps {
  orderNumber: string;
  products: ReturnItem[];
  children: ReactNode;
}

/** Stores the shopper's progress while the page is open. */
export function ExchangesFlowContextProvider({
  orderNumber,
  products,
  children,
}: ExchangesFlowContextProviderProps) {
  // startFlow runs on the first render only, so a later change of products doesn't restart the
  // flow.
  const [flow, setFlow] = useState(() => startFlow(products));
  return (
    <ExchangesFlowContext value={{ orderNumber, flow, setFlow }}>{children}</ExchangesFlowContext>
  );
}

export function useExchangesFlow(): ExchangesFlow {
  const flow = use(ExchangesFlowContext);
  if (!flow) throw new Error('useExchangesFlow needs an ExchangesFlowContextProvider');
  return flow;
}
